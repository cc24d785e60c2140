import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderOnScreen } from "@/ui/testing";
import { useDraft } from "./useDraft";
import { WriteBox } from "./WriteBox";

/** A box for ten letters, and a server that answers when the test says so. */
function open() {
  const answers: ((done: boolean) => void)[] = [];
  const post = jest.fn((_text: string) => new Promise<boolean>((done) => answers.push(done)));
  function Box() {
    return <WriteBox draft={useDraft("chat", 10, " ", post)} placeholder="Say" />;
  }
  const { unmount: leave } = renderOnScreen(<Box />);
  return { post, leave, answer: (done: boolean) => act(async () => answers.shift()!(done)) };
}

const box = () => screen.getByPlaceholderText("Say");
const type = (text: string) => fireEvent.changeText(box(), text);
const send = () => fireEvent.press(screen.getByLabelText("Send"));

test("words go out without the blanks around them, and blanks alone not at all", async () => {
  const { post, answer } = open();
  type("   ");
  send();
  fireEvent(box(), "submitEditing");
  expect(post).not.toHaveBeenCalled();
  type(" hi you ");
  fireEvent(box(), "submitEditing");
  expect(post).toHaveBeenCalledWith("hi you");
  expect(box().props.value).toBe("");
  await answer(true);
  expect(box().props.value).toBe("");
});

test("what did not go out comes back before what was typed since, and nothing is cut", async () => {
  const { post, answer } = open();
  type("first line");
  send();
  type("more");
  await answer(false);
  expect(box().props).toMatchObject({ value: "first line more", maxLength: 15 });
  screen.getByText("15 / 10");
  send();
  expect(post).toHaveBeenCalledTimes(1);
  type("first");
  send();
  expect(post).toHaveBeenLastCalledWith("first");
});

test("what comes back to a writer who has left waits in the box", async () => {
  const { leave, answer } = open();
  type("sleep well");
  send();
  leave();
  await answer(false);
  open();
  expect(box().props.value).toBe("sleep well");
});

/*
 * Tests the write box together with the real `useDraft`, on a post call whose answers the test
 * holds back. It follows words from typing to sending and, if they are refused, back into the box.
 * Lines can be refused in any order, and letters put into the store stand for lines that arrived
 * after all.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { Letter } from "@/client/records/talk";
import { renderOnScreen } from "@/ui/testing";
import { useDraft } from "./useDraft";
import { WriteBox } from "./WriteBox";

// Only the store is reset here; a draft can outlive its box, as the test of the writer who leaves
// shows.
beforeEach(() => {
  jest.useFakeTimers();
  useGame.setState({ me: examplePlayer(), letters: {} });
});

/** A box for ten letters, and a server that answers when the test says so. */
function open() {
  const answers: ((done: boolean) => void)[] = [];
  const post = jest.fn((_text: string) => new Promise<boolean>((done) => answers.push(done)));
  function Box() {
    const list = useGame(({ letters }) => letters[2]);
    return (
      <WriteBox draft={useDraft({ to: 2, limit: 10, gap: " ", list, post })} placeholder="Say" />
    );
  }
  const { unmount: leave } = renderOnScreen(<Box />);
  // Takes out the pending answer at `index`, so those behind it move up by one.
  const answer = (done: boolean, index = 0) => act(async () => answers.splice(index, 1)[0](done));
  return { post, leave, answer };
}

const box = () => screen.getByPlaceholderText("Say");
const type = (text: string) => fireEvent.changeText(box(), text);
const send = () => fireEvent.press(screen.getByLabelText("Send"));
const say = (text: string) => {
  type(text);
  send();
  // Lets a second pass, so that lines said in a row go out at different times.
  jest.advanceTimersByTime(1000);
};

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
  // The 10 letters that came back, a gap of 1 and the 4 typed since make 15, which lifts maxLength
  // above the limit of 10.
  expect(box().props).toMatchObject({ value: "first line more", maxLength: 15 });
  screen.getByText("15 / 10");
  // Over the limit nothing goes out, so the count of calls stays at 1.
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

test("of several lines each comes back in its order, and leaves again once it is there", async () => {
  const { answer } = open();
  // Empties the box of words that an earlier test may have left.
  type("");
  ["one", "two", "three"].forEach(say);
  type("four");
  // With three pending, index 1 is "two"; then it is "three", and last comes "one". The box must
  // still show them in the order of sending.
  await answer(false, 1);
  await answer(false, 1);
  await answer(false);
  expect(box().props.value).toBe("one two three four");

  const arrive = (...texts: string[]) => {
    const list = texts.map((text, id) => ({ id, text, fromId: 1, createdAt: Date.now() }));
    act(() => useGame.setState({ letters: { 2: list as Letter[] } }));
  };
  arrive("two");
  expect(box().props.value).toBe("one three four");
  type("one three");
  arrive("two", "three");
  expect(box().props.value).toBe("one");
  // what its writer has changed is theirs
  type("ones");
  // "one" arrives too, but the box now says "ones", so nothing is taken out.
  arrive("one", "two", "three");
  expect(box().props.value).toBe("ones");
});

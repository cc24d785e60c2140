import { act } from "@testing-library/react-native";
import { api, ApiError } from "@/client/server/api";

type Call = {
  name: string;
  body: unknown;
  end: (reply: unknown) => void;
  fail: (why: Error) => void;
};

let waiting: Call[] = [];

/** For tests of screens that mock `api`: every call waits until the test answers it. */
export const server = {
  start() {
    waiting = [];
    jest.mocked(api).mockImplementation(
      (method, path, _token, body) =>
        new Promise((end, fail) => {
          waiting.push({ name: `${method} ${path}`, body, end: end as Call["end"], fail });
        }),
    );
  },
  asked: () => waiting.map(({ name }) => name),
  /** Answers the oldest waiting call of this name, and yields what it had sent. */
  answer: (name: string, reply: unknown = {}) => settle(name, (call) => call.end(reply)),
  refuse: (name: string, status: number, error = "Not now") =>
    settle(name, (call) => call.fail(new ApiError(error, status))),
};

async function settle(name: string, end: (call: Call) => void) {
  const call = waiting.find((one) => one.name === name);
  if (!call) throw new Error(`${name} was not asked; waiting: ${server.asked().join(", ")}`);
  waiting = waiting.filter((one) => one !== call);
  await act(async () => end(call));
  return call.body;
}

/*
 * Runs the real client call against a local HTTP server, so that headers, bodies and broken
 * sockets pass through a true connection. A test puts its handler in `respond`, calls `api`, and
 * checks the parsed answer, the rejection or the request as it arrived. Server and handler are
 * shared, so the tests can't overlap.
 */
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";

let respond: (request: IncomingMessage, response: ServerResponse) => void;
const server = createServer((request, response) => respond(request, response));
let api: typeof import("./api").api;
let url: string;

// `./api` fixes its base address while it loads, so the port must be known and the variable set
// before requireActual. The added slash has to be stripped again.
beforeAll(async () => {
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
  url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  process.env.EXPO_PUBLIC_API_URL = `${url}/`;
  ({ api } = jest.requireActual<typeof import("./api")>("./api"));
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

// Nulls leave records but stay in lists, where dropping one would shift those after it. A text
// that JSON.parse rejects, even an empty one, counts as {}.
test.each([
  ["a bare null", 200, "null", null],
  ["no body", 204, "", {}],
  ["a page instead of JSON", 200, "<html>", {}],
  ["a field that is null", 200, '{"a":null,"b":[null,{"c":null,"d":0}]}', { b: [null, { d: 0 }] }],
  ["what was called off", 200, '{"schedule":null,"hold":null}', { schedule: null }],
])("%s is an answer", async (_name, status, body, expected) => {
  respond = (_request, response) => response.writeHead(status).end(body);
  expect(await api("GET", "/clan")).toEqual(expected);
});

// An empty text beats the fallback, which steps in only for null or undefined.
test.each([
  ["its text", 400, '{"error":"Not now"}', "Not now"],
  ["an empty text", 400, '{"error":""}', ""],
  ["null for a text", 500, '{"error":null}', "Request failed (500)"],
  ["null", 502, "null", "Request failed (502)"],
  ["a page", 404, "<html>", "Request failed (404)"],
])("a refusal with %s", async (_name, status, body, message) => {
  respond = (_request, response) => response.writeHead(status).end(body);
  await expect(api("GET", "/me")).rejects.toMatchObject({ status, message });
});

test("only what there is to say is sent", async () => {
  const heard: unknown[] = [];
  respond = (request, response) => {
    const { "content-type": type, authorization, "x-app": app } = request.headers;
    let body = "";
    request.on("data", (part) => (body += part));
    request.on("end", () => {
      heard.push([request.method, request.url, type, authorization, app, body]);
      response.end("{}");
    });
  };
  await api("GET", "/me?x=1");
  await api("POST", "/auth/refresh", "t");
  await api("POST", "/tutorial/skip", "t", {});
  expect(heard).toEqual([
    ["GET", "/me?x=1", undefined, undefined, "2", ""],
    ["POST", "/auth/refresh", undefined, "Bearer t", "2", ""],
    ["POST", "/tutorial/skip", "application/json", "Bearer t", "2", "{}"],
  ]);
});

// The head says 200, but only 7 of the 100 promised bytes come, so reading the text fails and the
// status becomes 0.
test("an answer that breaks off is none", async () => {
  respond = (request, response) => {
    response.writeHead(200, { "Content-Length": 100 });
    response.write('{"id":1');
    setTimeout(() => request.socket.destroy(), 20);
  };
  const message = `Cannot reach the server at ${url}`;
  await expect(api("GET", "/me")).rejects.toMatchObject({ status: 0, message });
});

test("the server has 15 seconds for the whole answer", async () => {
  // These three stay real because Node's sockets need them to deliver anything while setTimeout
  // stands still.
  jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
  const begun = new Promise<void>((done) => {
    respond = (_request, response) => {
      response.writeHead(200);
      response.write("{", () => done());
    };
  });
  // The handler is attached before the clock jumps, so the rejection never goes unhandled.
  const failed = expect(api("GET", "/me")).rejects.toMatchObject({
    status: 0,
    message: "The server is taking too long to answer",
  });
  await begun;
  jest.advanceTimersByTime(15_000);
  await failed;
  jest.useRealTimers();
});

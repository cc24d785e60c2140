import { startApp } from "./app";

type App = Awaited<ReturnType<typeof startApp>>;

/**
 * The app for the tests of one file: opened before each, by default with a guest in the City, and closed after
 * it, whatever has failed. No test may leave an error that no code caught.
 */
export function testApp(prepare = (app: App): Promise<unknown> => app.playAsGuest()): App {
  const app = {} as App;
  beforeEach(async () => {
    // coarse pictures are drawn sooner, the map's above all
    Object.assign(app, await startApp({ density: 1 }));
    await prepare(app);
  });
  afterEach(async () => {
    await app.close();
    expect(app.faults).toEqual([]);
  });
  return app;
}

const PAUSE = 10_000;

/** Loads a part of the app that can wait. Offline, a browser cannot fetch it yet. */
export async function untilLoaded<Module>(load: () => Promise<Module>) {
  while (true) {
    try {
      return await load();
    } catch {
      await new Promise(resolve => setTimeout(resolve, PAUSE));
    }
  }
}

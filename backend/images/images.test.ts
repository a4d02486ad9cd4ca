/** @jest-environment node */
import { settings } from '@/config/settings';

const { origin } = new URL(settings.assetUrl);

test.each([
  [200, ['original', '300x168', '150xAUTO', 'AUTOxAUTO', '0x', '8192x1', '1x8192']],
  [400, ['99999999x1', '1x8193', '-5x10', '1e9x1', 'Infinityx1', '10x0.000001', '1x2x3', 'big']],
])('the image service responds with %i to the sizes %j', async (status, sizes) => {
  // HEAD asks for the status without the image's bytes.
  for (const size of sizes) {
    const response = await fetch(`${origin}/pictures/${size}/stadium/seed`, { method: 'HEAD' });
    // Comparing the size together with the status makes a failure show which size caused it.
    expect([size, response.status]).toEqual([size, status]);
  }
});

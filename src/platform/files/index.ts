import { File } from 'expo-file-system';
import { vendorModule } from '@/platform/vendorModule';
import { appFolder as folder, toPath } from './appFolder';
import { DownloadError } from './DownloadError';
import type { FilesPort } from './types';

const backups = vendorModule(() => import('./backups.loopback'));

const getPart = (name: string) => new File(folder, `${name}.part`);

async function createFolder() {
  folder.create({ intermediates: true, idempotent: true });
  // Apple rejects apps whose backups contain what can be downloaded again, such as videos.
  const { excludeFromBackups } = await backups.load();
  await excludeFromBackups?.(toPath(folder));
}

/** Only the message of the library's error has the status. */
function throwDownloadError(error: unknown): never {
  const [, status] = /has status:? (\d+)/.exec(String(error)) ?? [];
  throw status ? new DownloadError(Number(status)) : error;
}

/** Writes to a temporary file first, so that a partial file never gets the final name. */
async function replace(name: string, write: (part: File) => unknown) {
  await createFolder();
  const part = getPart(name);
  await write(part);
  part.moveSync(new File(folder, name), { overwrite: true });
}

export const files: FilesPort = {
  async getUri(name) {
    const file = new File(folder, name);
    return file.exists ? file.uri : undefined;
  },
  download: (url, name) =>
    replace(name, part =>
      File.downloadFileAsync(url, part, {
        headers: { 'Cache-Control': 'no-cache' },
        idempotent: true,
      }).catch(throwDownloadError),
    ),
  async readText(name) {
    // A move deletes its destination first, so a kill at that moment leaves only the temporary file.
    return [new File(folder, name), getPart(name)].find(file => file.exists)?.text();
  },
  writeText: (name, text) => replace(name, part => part.write(text)),
  async remove(name) {
    const file = new File(folder, name);
    if (file.exists) file.delete();
  },
};

import StaticServer from '@dr.pogodin/react-native-static-server';

const MEDIA_TYPES = `mimetype.assign = (
  ".m3u8" => "application/vnd.apple.mpegurl",
  ".ts" => "video/mp2t",
  ".aac" => "audio/aac",
  ".vtt" => "text/vtt",
  ".webvtt" => "text/vtt",
  "" => "video/mp4"
)`;

/** Serves a folder on 127.0.0.1, and resolves to the origin. */
export const serveFolder = (fileDir: string) =>
  // iOS closes the sockets of a suspended app, so the server restarts, on the same port.
  new StaticServer({ fileDir, extraConfig: MEDIA_TYPES, stopInBackground: true }).start();

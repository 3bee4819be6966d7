import type { FastifyInstance } from 'fastify';
import { type Api, Stop } from '../api';
import type { State } from '../state';

interface Upload {
  data?: string;
  fileName?: string;
}

const isPng = (picture: Buffer) => picture.readUInt16BE(0) === 0x8950;

/** Takes photos as Base64 text and serves them. */
export function addFiles(api: Api, server: FastifyInstance, getState: () => State) {
  api.post<Upload>('/api/upload/base64', ({ state, body: { data, fileName } }) => {
    const picture = Buffer.from(data?.replace(/^data:.*?,/, '') ?? '', 'base64');
    if (!fileName || picture.length < 4) throw new Stop(400, '没有收到图片');
    state.photos.set(fileName, picture);
    return { [fileName]: `/pictures/${encodeURIComponent(fileName)}` };
  });

  server.get<{ Params: { name: string } }>('/pictures/:name', (request, reply) => {
    const picture = getState().photos.get(request.params.name);
    if (!picture) return reply.code(404).send();
    // What was uploaded is only ever a picture to a browser, whatever its bytes say.
    return reply
      .type(isPng(picture) ? 'image/png' : 'image/jpeg')
      .header('x-content-type-options', 'nosniff')
      .send(picture);
  });
}

/** Serves the pictures that the backend draws itself, by their file names. */
export function serveDrawings(
  server: FastifyInstance,
  folder: string,
  draw: (file: string) => string | undefined,
) {
  server.get<{ Params: { file: string } }>(`${folder}/:file`, (request, reply) => {
    const picture = draw(request.params.file);
    if (!picture) return reply.code(404).send();
    return reply.type('image/svg+xml').header('cache-control', 'max-age=86400').send(picture);
  });
}

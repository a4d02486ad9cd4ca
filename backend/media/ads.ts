/*
 * Builds VAST documents for the kind of ad named in the path, and remembers what the player
 * reports back. `createAd` gives the inline and the wrapper form of an ad the same tracking URLs,
 * which lead back to this server through the request's origin. The calls that arrive there are
 * added to `tracked`, which lives as long as the domain and is not emptied between playbacks.
 */
import type { FastifyReply } from 'fastify';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';

const EVENTS = 'start firstQuartile midpoint thirdQuartile complete pause resume skip'.split(' ');

const vast = (...ads: string[]) =>
  `<?xml version="1.0"?><VAST version="4.1">${ads.join('')}</VAST>`;

function createAd(origin: string, id: string) {
  // CDATA lets a URL stand in the XML unescaped. The error URL ends in `[ERRORCODE]]]>`: the first
  // bracket belongs to the macro that the player fills in, the other two close the section.
  const url = (event: string) => `<![CDATA[${origin}/ads/track/${id}/${event}]]>`;
  const header = `<AdSystem>Local</AdSystem>
    <Impression>${url('impression')}</Impression><Error>${url('error-[ERRORCODE]')}</Error>`;
  const events = EVENTS.map(event => `<Tracking event="${event}">${url(event)}</Tracking>`);
  const tracking = `<TrackingEvents>${events.join('')}</TrackingEvents>`;

  return {
    // A `sequence` of 0 leaves the attribute out, so the ad stands alone and is not part of a pod.
    inline: ({ sequence = 0, isSkippable = false, file = '/media/films/ad.mp4' } = {}) => `
      <Ad id="${id}"${sequence ? ` sequence="${sequence}"` : ''}><InLine>
        ${header}<AdTitle>Visit the Coast</AdTitle>
        <Creatives><Creative><Linear${isSkippable ? ' skipoffset="00:00:02"' : ''}>
          <Duration>00:00:06</Duration>${tracking}
          <MediaFiles>
            <MediaFile delivery="progressive" type="video/mp4" width="640" height="360"><![CDATA[${origin}${file}]]></MediaFile>
          </MediaFiles>
        </Linear></Creative></Creatives>
      </InLine></Ad>`,
    // Holds no media: the player fetches the document at `path` and reports its events to the
    // wrapper's URLs as well as to those of the inner ads.
    wrapper: (path: string) => `
      <Ad id="${id}"><Wrapper allowMultipleAds="true">
        ${header}<VASTAdTagURI><![CDATA[${origin}${path}]]></VASTAdTagURI>
        <Creatives><Creative><Linear>${tracking}</Linear></Creative></Creatives>
      </Wrapper></Ad>`,
  };
}

/** Leaves the connection open until the client gives up. */
const hang = (reply: FastifyReply) => reply.hijack();

/** An ad server. `GET /__dev/ad-tracking` lists the tracking calls as "<ad id>/<event>". */
export const ads: Domain = () => {
  const tracked: string[] = [];
  return {
    root(app) {
      app.get<{ Params: { kind: string } }>('/ads/vast/:kind', async (request, reply) => {
        const ad = (id: string) => createAd(getOrigin(request), id);
        const send = (...ads: string[]) => reply.type('application/xml').send(vast(...ads));
        switch (request.params.kind) {
          case 'single':
            return send(ad('coast').inline());
          case 'pod':
            return send(ad('wrapper').wrapper('/ads/vast/wrapped'));
          case 'wrapped':
            return send(
              ad('first').inline({ sequence: 1 }),
              ad('second').inline({ sequence: 2, isSkippable: true }),
            );
          case 'empty':
            return send();
          case 'hanging':
            return hang(reply);
          case 'hanging-media':
            return send(ad('coast').inline({ file: '/ads/hanging.mp4' }));
          default:
            // `failing` has no case of its own and ends here, as does an unknown kind.
            throw new ApiError(500, 'AD_SERVER_ERROR', 'The ad server failed');
        }
      });
      app.get('/ads/hanging.mp4', async (_request, reply) => hang(reply));

      // The wildcard keeps the slash: `/ads/track/coast/start` is stored as `coast/start`.
      app.get<{ Params: { '*': string } }>('/ads/track/*', async ({ params }, reply) => {
        tracked.push(params['*']);
        return reply.status(204).send();
      });
      app.get('/__dev/ad-tracking', async () => tracked);
    },
  };
};

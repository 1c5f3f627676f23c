import type { RequestAdapter } from './context';

/** In milliseconds. A batch without an answer by then is sent again later. */
const timeout = 10_000;

/** Posts bytes and reads bytes: `fetch` on the phone can't read a reply as bytes. */
export class TracerXhr implements RequestAdapter {
  fetch({ url }: { url: string }, body: Uint8Array<ArrayBuffer>): Promise<Uint8Array> {
    return new Promise((resolve, reject) => {
      const fail = () => reject(new Error('protobuf errors with using logmessage_pb'));
      const request = new XMLHttpRequest();
      request.open('POST', url);
      request.responseType = 'arraybuffer';
      request.timeout = timeout;
      request.setRequestHeader('Content-Type', 'application/x-protobuf');
      request.onload = () => {
        // After a server error the batch is sent again later; any other answer is final.
        if (request.status >= 500) fail();
        else resolve(new Uint8Array(request.response));
      };
      request.onerror = fail;
      request.ontimeout = fail;
      request.onabort = fail;
      request.send(body);
    });
  }
}

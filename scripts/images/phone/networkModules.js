/** @import { Surroundings } from './nativeModules.js' */

/** @typedef {{ method: string, url: string, headers: Record<string, string>, data: { string?: string } }} Query */

/**
 * The modules behind `fetch`. React Native gets the response as events, and reads its text from a blob.
 *
 * @param {Pick<Surroundings, 'system' | 'emit' | 'fetch'>} surroundings
 */
export function networkModules({ system, emit, fetch }) {
  /** @type {Map<string, string>} */
  const blobs = new Map();
  let lastId = 0;

  async function send(/** @type {number} */ id, /** @type {Query} */ { method, url, headers, data }) {
    try {
      const answer = await fetch(url, { method, headers, body: data.string });
      const text = await answer.text();
      blobs.set(String(id), text);
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
      emit('didReceiveNetworkData', [id, { blobId: String(id), offset: 0, size: text.length }]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  const onAndroid = (
    /** @type {string} */ method,
    /** @type {string} */ url,
    /** @type {number} */ id,
    /** @type {[string, string][]} */ headers,
    /** @type {Query['data']} */ data,
  ) => void send(id, { method, url, headers: Object.fromEntries(headers), data });

  const elsewhere = (/** @type {Query} */ query, /** @type {(id: number) => void} */ tell) => {
    lastId += 1;
    tell(lastId);
    send(lastId, query);
  };

  return {
    Networking: { sendRequest: system === 'android' ? onAndroid : elsewhere },
    BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'blob' }) },
    FileReaderModule: {
      readAsText: async (/** @type {{ blobId: string }} */ { blobId }) => blobs.get(blobId),
    },
  };
}

import { configureTextEncoding } from '@bufbuild/protobuf/wire';

/*
 * A phone's script engine may lack TextDecoder, and without it the messages' runtime can't even load. So this
 * module stands before the runtime among the imports.
 */
if (typeof TextDecoder === 'undefined') {
  const encoder = new TextEncoder();
  const percentEncoded = (byte: number) => `%${byte.toString(16).padStart(2, '0')}`;
  configureTextEncoding({
    encodeUtf8: text => encoder.encode(text),
    decodeUtf8: bytes => decodeURIComponent(Array.from(bytes, percentEncoded).join('')),
    checkUtf8(text) {
      try {
        encodeURIComponent(text);
        return true;
      } catch {
        return false;
      }
    },
  });
}

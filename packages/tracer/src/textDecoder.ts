/*
 * A phone's script engine may lack TextDecoder, and without one the reader of messages can't even load. So this
 * module stands before it among the imports. It reads whole UTF-8 texts and nothing else.
 */
const percentEncoded = (byte: number) => `%${byte.toString(16).padStart(2, '0')}`;

class Utf8Decoder {
  decode = (bytes: Uint8Array) => decodeURIComponent(Array.from(bytes, percentEncoded).join(''));
}

(globalThis as { TextDecoder?: unknown }).TextDecoder ??= Utf8Decoder;

/*
 * A phone's script engine may lack TextDecoder, which pbf needs as it loads. So this module must be imported
 * before pbf. It only decodes whole UTF-8 texts.
 */
const percentEncoded = (byte: number) => `%${byte.toString(16).padStart(2, '0')}`;

class Utf8Decoder {
  decode = (bytes: Uint8Array) => decodeURIComponent(Array.from(bytes, percentEncoded).join(''));
}

(globalThis as { TextDecoder?: unknown }).TextDecoder ??= Utf8Decoder;

import { join } from 'node:path';
import { PbfReader } from 'pbf';
import { resolve } from 'pbf/resolve';

type Message = Record<string, unknown>;
export type Batch = { dot: Message[]; risk: Message[] };
interface Declared {
  name: string;
  fields: { name: string; type: string; tag: number; repeated: boolean }[];
  messages: Declared[];
}

const [daq]: [Declared] = resolve(join(__dirname, '../../proto/daq.proto')).messages;

function readAs({ fields }: Declared, bytes: PbfReader, end = bytes.length): Message {
  const message: Message = Object.fromEntries(
    fields.filter(field => field.repeated).map(({ name }) => [name, []]),
  );
  const read = (number: number) => {
    const { name, type } = fields.find(({ tag }) => tag === number)!;
    const inner = daq.messages.find(declared => declared.name === type);
    if (inner) {
      const length = bytes.readVarint();
      (message[name] as Message[]).push(readAs(inner, bytes, bytes.pos + length));
    } else if (type === 'string') message[name] = bytes.readString();
    else if (type === 'bool') message[name] = bytes.readBoolean();
    else message[name] = bytes.readVarint(true);
  };
  bytes.readFields(read, message, end);
  return message;
}

/** Reads a batch as the collector does, with the field names and types of its own declaration. */
export const collected = (bytes: Uint8Array) => readAs(daq, new PbfReader(bytes)) as Batch;

/** The declared fields of a message and their types, in the order of their numbers. */
export const declared = (message: string) =>
  daq.messages.find(({ name }) => name === message)!.fields.map(({ tag, name, type }) => [tag, name, type]);

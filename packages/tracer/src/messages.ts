import './textDecoder';
import { PbfReader, PbfWriter } from 'pbf';
import type { EventRecord } from './context';
import { fillRiskFromBase, isRiskEvent, readData, riskData } from './eventData';
import { dotFields, type Fields, riskFields } from './fields';

function whole(value: unknown) {
  const number = Math.trunc(Number(value));
  return Number.isSafeInteger(number) ? number : 0;
}

/**
 * Writes the record's fields that the message declares, with zeros and empty texts. It never throws: one bad
 * value must not stop a whole batch.
 */
const writing = (fields: Fields) => (record: EventRecord, message: PbfWriter) => {
  for (const [at, [name, type]] of Object.entries(fields).entries()) {
    const value = record[name];
    if (value === undefined || value === null) continue;
    if (type === 'string') {
      message.writeStringField(at + 1, typeof value === 'object' ? JSON.stringify(value) : String(value));
    } else if (type === 'bool') message.writeBooleanField(at + 1, Boolean(value));
    else message.writeVarintField(at + 1, type === 'int32' ? whole(value) | 0 : whole(value));
  }
};

const writeDot = writing(dotFields);
const writeRisk = writing(riskFields);

/** The bytes that report a batch. All its risk events together become one record of the device. */
export function handleQuery(events: EventRecord | EventRecord[], autoRisk: boolean) {
  const batch = [events].flat();
  const ordinary = batch.filter(event => !isRiskEvent(event));
  const message = new PbfWriter();
  for (const event of ordinary) message.writeMessage(1, writeDot, event);
  if (autoRisk || ordinary.length < batch.length) {
    fillRiskFromBase();
    message.writeMessage(2, writeRisk, readData(riskData));
  }
  // A copy, since the writer's own memory is longer than the message.
  return Uint8Array.from(message.finish());
}

/** Reads the collector's answer. Throws when the bytes are no answer. */
export function handleResponse(reply: Uint8Array) {
  const message = new PbfReader(reply);
  const answer = { result: 0, data: '', message: '' };
  message.readFields(field => {
    if (field === 1) answer.result = message.readVarint(true);
    if (field === 2) answer.data = message.readString();
    if (field === 3) answer.message = message.readString();
  }, answer);
  if (message.pos !== reply.length) throw new Error('The answer ends too early');
  return answer;
}

import './textEncoding';
import {
  create,
  type DescField,
  type DescMessage,
  fromBinary,
  type MessageShape,
  protoInt64,
  ScalarType,
  toBinary,
} from '@bufbuild/protobuf';
import type { EventRecord } from './context';
import { fillRiskFromBase, isRiskEvent, readData, riskData } from './eventData';
import {
  Daq_DotSchema,
  type Daq_ResponeResult,
  Daq_ResponeResultSchema,
  Daq_RiskSchema,
  DaqSchema,
} from './generated/daq_pb';

function whole(value: unknown) {
  const number = Math.trunc(Number(value));
  return Number.isSafeInteger(number) ? number : 0;
}

/** Turns a value into what the field's type takes. It never fails: one odd value must not hold up a batch. */
function scalarOf(field: DescField, value: unknown) {
  switch (field.scalar) {
    case ScalarType.INT32:
      return whole(value) | 0;
    case ScalarType.INT64:
      return protoInt64.parse(whole(value));
    case ScalarType.BOOL:
      return Boolean(value);
    default:
      return typeof value === 'object' ? JSON.stringify(value) : String(value);
  }
}

/** A message with the record's fields of the same names; what the message does not declare is dropped. */
function messageOf<Desc extends DescMessage>(schema: Desc, record: EventRecord): MessageShape<Desc> {
  const message = create(schema);
  const fields = message as Record<string, unknown>;
  for (const field of schema.fields) {
    const value = record[field.name];
    if (value !== undefined && value !== null) fields[field.localName] = scalarOf(field, value);
  }
  return message;
}

function riskRecord() {
  fillRiskFromBase();
  return messageOf(Daq_RiskSchema, readData(riskData));
}

/** The bytes that report a batch. Risk events are told by one record of the device, not one by one. */
export function handleQuery(events: EventRecord | EventRecord[], autoRisk: boolean) {
  const batch = [events].flat();
  const ordinary = batch.filter(event => !isRiskEvent(event));
  const hasRisk = autoRisk || ordinary.length < batch.length;
  const dot = ordinary.map(event => messageOf(Daq_DotSchema, event));
  return toBinary(DaqSchema, create(DaqSchema, { dot, risk: hasRisk ? [riskRecord()] : [] }));
}

export const handleResponse = (reply: Uint8Array): Daq_ResponeResult =>
  fromBinary(Daq_ResponeResultSchema, reply);

/*
 * Shows grid rows split into various column spans, then one row that centres blocks of different
 * heights and aligns them at the bottom.
 */
import { Col, Row } from '@zvrn/sumac/newer';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * Each pair is span and offset, and each row adds up to 24: the last is 6 + 0 + 12 + 6.
 */
const rows: [number, number][][] = [
  [[24, 0]],
  [
    [12, 0],
    [12, 0],
  ],
  [
    [8, 0],
    [8, 0],
    [8, 0],
  ],
  [
    [6, 0],
    [12, 6],
  ],
];

const cell = { backgroundColor: '#15BB5C', paddingVertical: 8, alignItems: 'center' } as const;

/**
 * A zero offset is left out of the label, so [12, 6] reads "12 +6" and [8, 0] reads "8".
 */
const Demo = () => (
  <View testID="release-newer" style={{ gap: 12, backgroundColor: '#FFFFFF' }}>
    {rows.map((columns, at) => (
      <Row key={at} gutter={16}>
        {columns.map(([span, offset], index) => (
          <Col key={index} span={span} offset={offset}>
            <View style={cell}>
              <Text style={{ color: '#FFFFFF' }}>{offset ? `${span} +${offset}` : span}</Text>
            </View>
          </Col>
        ))}
      </Row>
    ))}
    <Row justify="center" align="bottom">
      {[40, 64, 24].map(height => (
        <Col key={height} span={6}>
          <View style={{ height, backgroundColor: '#E5E5E5', borderWidth: 1, borderColor: '#FFFFFF' }} />
        </Col>
      ))}
    </Row>
  </View>
);

export default { name: 'Row, Col', kit: 'sumac', Demo } satisfies GalleryEntry;

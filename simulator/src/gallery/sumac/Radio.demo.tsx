/*
 * Shows the same three options in two groups that differ in their icon type, with 快递 disabled in
 * both.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const names = ['自提', '配送', '快递'];

const Demo = bothReleases(({ Radio, RadioGroup }) => {
  // Both groups share this value, so a choice in one also moves the mark in the other.
  const [value, setValue] = useState('自提');
  return (
    <View style={{ flexDirection: 'row', gap: 32 }}>
      {(['check_fill', 'check_outlined'] as const).map(iconType => (
        <RadioGroup key={iconType} value={value} onChange={setValue} iconType={iconType} style={{ gap: 8 }}>
          {names.map(name => (
            <Radio key={name} name={name} disabled={name === '快递'}>
              <Text>{` ${name}`}</Text>
            </Radio>
          ))}
        </RadioGroup>
      ))}
    </View>
  );
});

export default { name: 'Radio, RadioGroup', kit: 'sumac', Demo } satisfies GalleryEntry;

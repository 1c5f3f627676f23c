/*
 * Shows a lone checkbox, a controlled group with select-all and clear buttons, and two disabled
 * boxes. The group's value lives in state: a tap or a toggleAll call comes back through onChange
 * and redraws both the boxes and the summary line.
 */
import type { CheckboxGroupHandle } from '@zvrn/sumac';
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Each name serves as React key, group value and label, so the names must stay unique.
 */
const names = ['苹果', '香蕉', '橙子'];

const Demo = bothReleases(({ Button, Checkbox, CheckboxGroup }) => {
  // Holds the chosen names, not indexes; 苹果 starts checked because it matches a box's name.
  const [value, setValue] = useState(['苹果']);
  // toggleAll is reached through this handle, as the buttons sit outside the group.
  const group = useRef<CheckboxGroupHandle>(null);
  return (
    <View style={{ gap: 12 }}>
      <Checkbox value>
        <Text> 我已阅读并同意</Text>
      </Checkbox>
      <CheckboxGroup ref={group} value={value} onChange={setValue} iconSize={20} style={{ gap: 8 }}>
        {names.map(name => (
          <Checkbox key={name} name={name}>
            <Text>{` ${name}`}</Text>
          </Checkbox>
        ))}
      </CheckboxGroup>
      <Text>{`已选：${value.join('、')}`}</Text>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Button size="sm" onPress={() => group.current?.toggleAll(true)}>
          全选
        </Button>
        <Button size="sm" type="secondary" onPress={() => group.current?.toggleAll(false)}>
          清空
        </Button>
      </View>
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <Checkbox disabled>
          <Text> 不可选</Text>
        </Checkbox>
        <Checkbox disabled value position="right">
          <Text>已选不可改 </Text>
        </Checkbox>
      </View>
    </View>
  );
});

export default { name: 'Checkbox, CheckboxGroup', kit: 'sumac', Demo } satisfies GalleryEntry;

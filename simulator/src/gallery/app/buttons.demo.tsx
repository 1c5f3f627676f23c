import { useState } from 'react';
import { Text, View } from 'react-native';
import { ActionButton } from '../../../../apps/supplier/src/ui/ActionButton';
import { Button } from '../../../../apps/supplier/src/ui/Button';
import { DropDownButton } from '../../../../apps/supplier/src/ui/DropDownButton';
import { ImageCheckBox } from '../../../../apps/supplier/src/ui/ImageCheckBox';
import { NextButton } from '../../../../apps/supplier/src/ui/NextButton';
import { SpacingView } from '../../../../apps/supplier/src/ui/SpacingView';
import { ThemedButton } from '../../../../apps/supplier/src/ui/ThemedButton';
import { ThemedCard } from '../../../../apps/supplier/src/ui/ThemedCard';
import type { GalleryEntry } from '../entry';

const types = ['primary', 'important', 'default'] as const;

function Demo() {
  const [checked, setChecked] = useState(true);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={{ gap: 16 }}>
      {([true, false] as const).map(radius => (
        <View key={String(radius)} style={{ flexDirection: 'row', gap: 8, alignItems: 'center' }}>
          {types.map(type => (
            <ThemedButton key={type} type={type} radius={radius}>
              提交
            </ThemedButton>
          ))}
          <ThemedButton tintColor="#0DAF52" size="small" radius={radius}>
            绿色
          </ThemedButton>
        </View>
      ))}
      <ThemedCard>
        <ThemedCard.Header title="卡片" extra="更多" />
        <ThemedCard.Body>
          <Text>圆角和阴影</Text>
        </ThemedCard.Body>
      </ThemedCard>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <ActionButton title="取消验证码" look="outlined" onPress={() => {}} />
        <ActionButton title="输入验证码" onPress={() => {}} />
        <ActionButton title="预约码" disabled onPress={() => {}} />
      </View>
      <DropDownButton
        title="北京新发地一号仓"
        isOpen={isOpen}
        style={{ height: 48 }}
        onPress={() => setIsOpen(!isOpen)}
      />
      <NextButton />
      <NextButton style={{ backgroundColor: '#0DAF52' }}>保存</NextButton>
      <Button title="查看详情" style={{ color: '#0DAF52' }} containerStyle={{ padding: 8 }} />
      <SpacingView />
      <View style={{ flexDirection: 'row' }}>
        <ImageCheckBox checked={checked} onChange={before => setChecked(!before)} label="全选" />
        <ImageCheckBox label="自己记住" labelBefore />
      </View>
    </View>
  );
}

export default {
  name: 'ThemedButton, ThemedCard, ActionButton, DropDownButton, NextButton, Button, ImageCheckBox, SpacingView',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;

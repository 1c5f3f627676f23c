/*
 * Shows a search bar, an input row for each input type, further rows with fixed variations, and
 * three switches. The typed rows and the search bar are controlled from state, while the later
 * rows use default or fixed values.
 */
import { InputItem, SearchBar, Switch, Toast } from '@zv/legacy-kit';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * Each key is passed on as the `type` of an input and each value becomes its label and part of its
 * placeholder. The rows appear in the order written here.
 */
const types = {
  text: '名称',
  number: '价格',
  integer: '数量',
  bankCard: '银行卡',
  phone: '手机号',
  password: '密码',
};

/**
 * Each row keeps its own text, so typing in one leaves the others as they are.
 */
function Row({ type, label }: { type: string; label: string }) {
  const [text, setText] = useState('');
  return (
    <InputItem
      type={type}
      value={text}
      onChange={setText}
      placeholder={`请输入${label}`}
      clear
      maxLength={19}
    >
      {label}
    </InputItem>
  );
}

function Demo() {
  // Shared by the first two switches and the word beside them, so pressing either switch changes
  // all three. The third switch is fixed as checked and disabled.
  const [on, setOn] = useState(true);
  const [search, setSearch] = useState('');
  return (
    <View style={{ backgroundColor: '#FFFFFF' }}>
      <SearchBar
        value={search}
        onChange={setSearch}
        onSubmit={text => Toast.show(text)}
        placeholder="搜索商品"
      />
      {Object.entries(types).map(([type, label]) => (
        <Row key={type} type={type} label={label} />
      ))}
      <InputItem defaultValue="138.5" extra="元/斤" textAlign="right">
        单价
      </InputItem>
      <InputItem editable={false} placeholder="请选择" arrow="right" onPress={() => Toast.show('开户行')}>
        开户行
      </InputItem>
      <InputItem editable={false} value="已认证" unEditableStyle={{ color: '#0DAF52', textAlign: 'right' }}>
        状态
      </InputItem>
      <InputItem defaultValue="格式不对" error onErrorClick={() => Toast.show('请检查')}>
        税号
      </InputItem>
      <InputItem multiline placeholder="可以输入多行" labelNumber={2} last>
        备注
      </InputItem>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 }}>
        <Switch checked={on} onChange={setOn} />
        <Switch checked={on} onChange={setOn} color="#0DAF52" />
        <Switch checked disabled />
        <Text>{on ? '开' : '关'}</Text>
      </View>
    </View>
  );
}

export default { name: 'InputItem, SearchBar, Switch', kit: 'legacy kit', Demo } satisfies GalleryEntry;

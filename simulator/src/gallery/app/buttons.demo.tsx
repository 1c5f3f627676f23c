/*
 * Shows the supplier app's buttons, links and small switches side by side, with fixed sample
 * titles and values. Demo holds the state of the controls that need an owner: a tap calls the
 * setter, Demo renders again, and the control gets its new value back as a prop. Other handlers
 * are empty functions, so those taps change nothing in Demo. The default export hands Demo to the
 * gallery together with the names of what it shows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '../../../../apps/supplier/src/ui/ActionButton';
import { Button } from '../../../../apps/supplier/src/ui/Button';
import { ChangeAnswers } from '../../../../apps/supplier/src/ui/change/ChangeAnswers';
import { ChangeBlock } from '../../../../apps/supplier/src/ui/change/ChangeBlock';
import { DropDownButton } from '../../../../apps/supplier/src/ui/DropDownButton';
import { FootButton } from '../../../../apps/supplier/src/ui/FootButton';
import { StandardLink } from '../../../../apps/supplier/src/ui/goods/StandardLink';
import { ImageCheckBox } from '../../../../apps/supplier/src/ui/ImageCheckBox';
import { MonthButton } from '../../../../apps/supplier/src/ui/MonthButton';
import { NextButton } from '../../../../apps/supplier/src/ui/NextButton';
import { SegmentedControl } from '../../../../apps/supplier/src/ui/SegmentedControl';
import { SwitchButtons } from '../../../../apps/supplier/src/ui/SwitchButtons';
import { ThemedButton } from '../../../../apps/supplier/src/ui/ThemedButton';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * `as const` keeps the three literals as a union. Without it the entries would widen to string,
 * and ThemedButton's type prop could no longer be checked against them. Demo maps this list once
 * with radius true and once with false, adding one tinted button to each row: 2 × (3 + 1) = 8
 * buttons.
 */
const types = ['primary', 'important', 'default'] as const;

function Demo() {
  // Belongs to the first ImageCheckBox, whose onChange passes the value from before the tap. The
  // handler therefore stores the opposite: a tap while checked passes true and stores false.
  // Storing the argument as it comes would leave the box stuck. The second box gets no checked
  // prop, so nothing here follows it.
  const [checked, setChecked] = useState(true);
  // Only flips the look of DropDownButton, since no list is rendered beside it.
  const [isOpen, setIsOpen] = useState(false);
  // Year and month as text, in the same form as min. The three MonthButtons share this one value,
  // so a month picked in one shows in the others too.
  const [month, setMonth] = useState('2026-12');
  // SwitchButtons reports a number, which is stored unchanged and handed back as active; it starts
  // at 0.
  const [active, setActive] = useState(0);
  return (
    <>
      <Piece name="ActionButton" about="a step of a list's entry" style={styles.row}>
        <ActionButton title="取消" look="outlined" onPress={() => {}} />
        <ActionButton title="确认收货" onPress={() => {}} />
        <ActionButton title="预约码" disabled onPress={() => {}} />
      </Piece>
      <Piece name="ThemedButton" about="the blue of the newer pages" style={styles.column}>
        {([true, false] as const).map(radius => (
          <View key={String(radius)} style={styles.row}>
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
      </Piece>
      <Piece name="NextButton" about="leads on, at the foot of a page" style={styles.column}>
        <NextButton />
        <NextButton style={{ backgroundColor: '#0DAF52' }}>保存</NextButton>
      </Piece>
      <Piece name="FootButton" about="the one step of a page">
        <FootButton title="提交" onPress={() => {}} />
      </Piece>
      <Piece name="ChangeAnswers" about="to a change that ChangeBlocks show">
        <ChangeAnswers change={1} refusal={{ look: 'outlined' }} onRefuse={() => {}} onAgree={() => {}} />
      </Piece>
      <Piece name="ChangeBlock">
        <ChangeBlock
          lines={[
            { label: '账号:', value: '0200001009014493725' },
            { label: '账号修改为:', value: '511511010018000203415', colour: '#E5352B' },
          ]}
        />
      </Piece>
      <Piece name="MonthButton" style={styles.row}>
        <MonthButton value={month} onChange={setMonth} min="2019-11" />
        <MonthButton value={month} onChange={setMonth} min="2019-11" tintColor="#0DAF52" />
        <MonthButton value={month} onChange={setMonth} min="2019-11" isIcon />
      </Piece>
      <Piece name="DropDownButton" about="opens a DropDownSelectList">
        <DropDownButton
          title="北京新发地一号仓"
          isOpen={isOpen}
          style={styles.bar}
          onPress={() => setIsOpen(!isOpen)}
        />
      </Piece>
      <Piece name="SwitchButtons" about="two views of one list">
        <SwitchButtons labels={['已上线', '未上线']} active={active} onPress={setActive} />
      </Piece>
      <Piece name="SegmentedControl" about="periods and measures, in a row" style={styles.row}>
        <SegmentedControl titles={['日累计', '周累计', '月累计']} />
      </Piece>
      <Piece name="ImageCheckBox" style={styles.row}>
        <ImageCheckBox checked={checked} onChange={before => setChecked(!before)} label="全选" />
        <ImageCheckBox label="自己记住" labelBefore />
      </Piece>
      <Piece name="Button" about="a line of text to tap">
        <Button title="查看详情" style={{ color: '#0DAF52' }} containerStyle={{ padding: 8 }} />
      </Piece>
      <Piece name="StandardLink">
        <StandardLink onPress={() => {}} />
      </Piece>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 12, rowGap: 8 },
  column: { gap: 8 },
  bar: { height: 48, backgroundColor: '#FFFFFF' },
});

/**
 * `satisfies` checks the entry against GalleryEntry without widening its inferred type. The names
 * are typed by hand, so a Piece added to Demo needs its name added here as well.
 */
export default {
  name: 'ActionButton, ThemedButton, NextButton, FootButton, ChangeAnswers, ChangeBlock, MonthButton, DropDownButton, SwitchButtons, SegmentedControl, ImageCheckBox, Button, StandardLink',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;

/*
 * Shows the parts of Form and the TagInput with fixed choices. Parts whose value must be handed
 * back have a small wrapper that keeps it in state: Remark, Phone, Pictures, DeletableTags and
 * Words. Demo lays them out in pieces and repeats three of them inside InThemes, where Phone and
 * DeletableTags run with state of their own. Choices are mostly given as positions in the data, so
 * the order of the lists matters.
 */
import { Device, Form, TagInput } from 'common-components';
import { useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';
import { goodsPicture } from './samplePictures';

/**
 * The last name is much longer than the others, to show how a label copes with little room; the
 * second CheckBox limits labels to one line.
 */
const cities = ['北京', '上海', '成都', '杭州', '黔东南苗族侗族自治州'];
/**
 * The default selections below are indexes into this list: 0 is the late delivery and 2 the entry
 * that already has a text. The two entries with inputEnabled ask for words, and the first does
 * not.
 */
const reasons = [
  { key: 'late', label: '送货迟到' },
  { key: 'damage', label: '外箱破损', inputEnabled: true, placeHolder: '破损几箱？', maxLength: 50 },
  { key: 'other', label: '其他', inputEnabled: true, textValue: '司机电话打不通' },
];

function Remark() {
  const [text, setText] = useState('');
  return <Form.TextArea value={text} placeholder="请描述到货情况" onGetText={setText} />;
}

/**
 * The number is kept as typed, with its spaces, and goes back into the input as value.
 */
function Phone() {
  const [phone, setPhone] = useState('138 0000 0001');
  return (
    <Form.TextInput
      title="联系电话"
      required
      inputType="phone"
      keyboardType="number-pad"
      value={phone}
      onChange={setPhone}
    />
  );
}

/**
 * An upload is imitated by adding a drawn picture, so no file chooser opens. The line width takes
 * off 2 * (16 + 12) = 56 from the window's width.
 */
function Pictures() {
  // Starts with one picture against a maxCount of 3, which leaves room for two more. Deleting goes
  // by position, since the same picture can be in the list several times.
  const [pictures, setPictures] = useState([goodsPicture('番茄')]);
  return (
    <Form.ImageSelect
      // Between the paddings of the page and of the white block.
      lineWidth={Device.DEVICE_WIDTH - 2 * (16 + 12)}
      maxCount={3}
      imageExample={[
        { pic: goodsPicture('黄瓜'), bottom_text: '完整外箱' },
        { pic: goodsPicture('香蕉'), bottom_text: '箱内货品' },
      ]}
      imageArray={pictures}
      desc="请拍清生产日期"
      onUpload={() => setPictures([...pictures, goodsPicture('白菜')])}
      onDelete={({ index }) => setPictures(pictures.filter((_, at) => at !== index))}
    />
  );
}

/**
 * A function, so that useState calls it once per mount and each component gets tags of its own to
 * add to and delete from.
 */
const tags = () => [
  { key: 1, label: '品质好', default: true },
  { key: 2, label: '分量足' },
  { key: 3, label: '包装破损' },
];

/**
 * The component's data stays with this wrapper: adding and deleting build new arrays, which React
 * needs to see a change. An added tag takes the time as its key, far from the small keys 1 to 3,
 * and is named by the new length, so the fourth is 标签4.
 */
function DeletableTags() {
  const [data, setData] = useState(tags);
  // Holds indexes, not keys. The 0 agrees with the tag that is marked as default.
  const [picked, setPicked] = useState([0]);
  return (
    <Form.TagSelect
      data={data}
      labelKey="label"
      selectedIndexs={picked}
      canAdd
      onPress={setPicked}
      onDelete={tag => setData(data.filter(other => other !== tag))}
      onAdd={() => setData([...data, { key: Date.now(), label: `标签${data.length + 1}` }])}
    />
  );
}

/**
 * defaultData is built by copying the first tag and adding a selection and a text, so the input
 * opens with something written.
 */
function Words() {
  const [data, setData] = useState(tags);
  return (
    <TagInput
      data={data}
      defaultData={[{ ...data[0]!, selected: true, value: '番茄很新鲜，客户都说好' }]}
      placeholder="说说这批货"
      maxLength={60}
      canAdd
      onTagDelete={(tag, _place, _rest, done) => {
        // Compares keys and not objects, because a copy such as the one in defaultData is a
        // different object with the same key. done is called once the new data has been set.
        setData(data.filter(({ key }) => key !== tag.key));
        done();
      }}
      onTagAdd={() => setData([...data, { key: Date.now(), label: `标签${data.length + 1}` }])}
    />
  );
}

/**
 * A plain white ground with a padding of 12, the same 12 that Pictures takes off its line width.
 */
const white = { padding: 12, backgroundColor: '#FFFFFF' };

/**
 * The two Form.Selector examples share their data and differ in multi: one default index for a
 * single choice, two for several. The second Form.Card turns off the tag and the line and passes
 * its own tags.
 */
const Demo = () => (
  <>
    <Piece name="Form.CheckBox" about="a grid to choose from">
      <Form.CheckBox data={cities} />
    </Piece>
    <Piece name="Form.CheckBox" about='one, of the type "normal"'>
      <Form.CheckBox data={cities} multiple={false} type="normal" columns={2} numberOfLabelLines={1} />
    </Piece>
    <Piece name="Form.Card" about="with a description, or with tags and nothing else">
      <Form.Card title="到货情况" desc="至少选一项" />
      <Form.Card
        title="备注"
        showTag={false}
        showLine={false}
        tags={[{ name: '选填', style: { border_color: '#3072F6', font_color: '#3072F6' } }]}
      />
    </Piece>
    <Piece name="Form.Selector" about="one, several" style={white}>
      <Form.Selector data={reasons} labelKey="label" defaultSelIndexs={[0]} />
      <Form.Selector data={reasons} labelKey="label" defaultSelIndexs={[0, 2]} multi />
    </Piece>
    <Piece name="Form.SelectorInput" about="some entries ask for words">
      <Form.SelectorInput title="少收原因" data={reasons} defaultSelIndexs={[2]} multiEnabled />
    </Piece>
    <Piece name="Form.TextInput">
      <Phone />
      <Form.TextInput prefix="开户行" value="中国农业银行北京新发地支行" disabled />
      <Form.TextInput title="说明" type="textarea" inputHeight={60} />
    </Piece>
    <Piece name="Form.TextArea" style={white}>
      <Remark />
    </Piece>
    <Piece name="Form.ImageSelect" about="examples, uploaded pictures and room for more" style={white}>
      <Pictures />
    </Piece>
    <Piece name="Form.TagSelect" style={white}>
      <DeletableTags />
    </Piece>
    <Piece name="TagInput" about="also Form.TagInput, made of Form.LabelTextInput" style={white}>
      <Words />
    </Piece>
    <Piece name="Form" about="in the themes">
      <InThemes>
        <Form.SelectorInput title="少收原因" data={reasons} defaultSelIndexs={[2]} />
        <Phone />
        <DeletableTags />
      </InThemes>
    </Piece>
  </>
);

/**
 * Form stands for all its parts, which are reached as its members and so aren't named one by one.
 */
export default { name: 'Form, TagInput', kit: 'component library', Demo } satisfies GalleryEntry;

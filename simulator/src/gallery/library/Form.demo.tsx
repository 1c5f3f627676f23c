import { Form } from '@zv/common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

const cities = ['北京', '上海', '成都', '杭州', '黔东南苗族侗族自治州'];

const Demo = () => (
  <>
    <Piece name="Form.CheckBox" about="a grid to choose from">
      <Form.CheckBox data={cities} />
    </Piece>
    <Piece name="Form.CheckBox" about='one, of the type "normal"'>
      <Form.CheckBox data={cities} multiple={false} type="normal" columns={2} numberOfLabelLines={1} />
    </Piece>
  </>
);

export default { name: 'Form', kit: 'component library', Demo } satisfies GalleryEntry;

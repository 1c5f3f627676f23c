/*
 * Edits one sample object through the same form in three settings: opened from a link, in place,
 * and in a modal opened by a call. The keys of goods and config match, which is how a value finds
 * its title. Results go to show, which toasts them as JSON.
 */
import { MultiInput, MultiModal, popupConfig, Text, View, ZVModal } from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

const goods = { name: '番茄', price: 4.5, isOnSale: true, grade: '一级', sizes: [5, 10] };
/**
 * Only grade states its type, since a plain string cannot tell which choices exist. as const keeps
 * 'enum' a literal type instead of string.
 */
const config = {
  name: { title: '商品名称', hint: '请输入商品名称' },
  price: { title: '单价' },
  isOnSale: { title: '上架' },
  grade: { title: '等级', type: 'enum', enumList: ['特级', '一级', '二级'] },
  sizes: { title: '规格' },
} as const;

const show = (result: object) => ZVModal.toast(JSON.stringify(result));
const link = { color: '$primary_color', paddingVertical: 12 } as const;

/**
 * The last sample passes no config to popupConfig, hence no titles.
 */
const Demo = () => (
  <>
    <Piece name="MultiInput" about="opens from what it wraps">
      <MultiInput value={goods} config={config} onConfirmPress={show}>
        <Text style={link}>编辑番茄</Text>
      </MultiInput>
    </Piece>
    <Piece name="MultiInput" about='in place, of the type "view"'>
      <InThemes>
        <View>
          <MultiInput type="view" value={goods} config={config} onBlur={show} />
        </View>
      </InThemes>
    </Piece>
    <Piece name="MultiModal" about="opened by popupConfig, here without titles">
      <MultiModal />
      <Text style={link} onPress={() => popupConfig({ value: goods, onConfirmPress: show })}>
        打开
      </Text>
    </Piece>
  </>
);

export default {
  name: 'MultiInput, MultiModal, popupConfig',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;

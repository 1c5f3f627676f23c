/*
 * Lets the supplier choose the cities to leave and upload a signed letter, then hands both to the
 * next page. Nothing is sent to the server by the submit step here: it pushes the file id and the
 * joined supplier ids as params to the page that asks for the reason. The number of chosen cities
 * also decides which of two letters the title, the hint and the error message name.
 */
import type { ScreenProps } from '@zv/host';
import { Toast } from '@zvrn/sumac';
import { CheckBox } from 'common-components/CheckBox';
import { useState } from 'react';
import { Linking, ScrollView, StyleSheet, Text, View } from 'react-native';
import { isWebAddress } from '../../../core/config/addresses';
import { FootButton } from '../../../ui/FootButton';
import { NavBar } from '../../../ui/page/NavBar';
import type { QuitApplyInfo, QuitCity } from '../../../ui/termination/api';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { documentPicture } from '../../../ui/upload/documentPicture';
import { Uploader } from '../../../ui/upload/Uploader';
import { useUploading } from '../../../ui/upload/useUploading';

/**
 * Registers the screen's params by merging into the host's interface. They are partial, so the
 * code below must cope with missing rows and template addresses.
 */
declare module '@zv/host' {
  interface ScreenParams {
    WalkOffDetails: Partial<QuitApplyInfo> & { pushType?: string };
  }
}

/** The cities that the supplier leaves, and the signed letter for it. */
export function WalkOffDetails({ history, params }: ScreenProps<'WalkOffDetails'>) {
  // The initializer runs once, so the check boxes get the same array on each render. Missing or
  // null rows give an empty list. The city name becomes the label and the supplier id the value
  // that is reported on a change.
  const [cities] = useState(() =>
    ((params.rows ?? []) as QuitCity[]).map(({ cityName, supplierId }) => ({
      label: cityName,
      value: supplierId,
    })),
  );
  // The chosen supplier ids. The check box reports the whole selection, which replaces this array
  // instead of being added to it.
  const [idArray, setIdArray] = useState<(number | string)[]>([]);
  // The uploaded file's id, or an empty string while there is none. The uploader may report no id,
  // which is stored as an empty string too, so that submitting asks for the letter again.
  const [changeLetterPic, setChangeLetterPic] = useState('');
  // Leaving all cities ends the whole contract and needs another letter than leaving some. With 3
  // cities, choosing 3 gives 解除合同申请书, and choosing 2 gives 区域退场申请书. It is derived on each render,
  // so it follows the selection without state of its own.
  const letter = idArray.length === cities.length ? '解除合同申请书' : '区域退场申请书';

  // Passed to the submit button as its busy state, because the letter has no id until its upload
  // is done.
  const isUploading = useUploading();

  // Checks the cities before the letter, as the selection decides which letter the second message
  // names.
  function submit() {
    if (idArray.length === 0) return Toast.msg('请选择退场城市');
    // A change of cities keeps a letter that was uploaded before. This check looks at whether
    // there is a file, not at which letter it shows.
    if (!changeLetterPic) return Toast.msg(`请上传${letter}照片`);
    // The "1" is what makes the next page read the other two values. Ids 12 and 15 travel as
    // "12,15", in the order of the selection.
    history.push('WalkOff', {
      applyPicUrl: changeLetterPic,
      supplierIds: idArray.join(','),
      pushType: '1',
    });
  }

  return (
    <View style={blocks.page}>
      <NavBar title="供应商退场申请" leftEvent={() => history.goBackTo('Root')} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Title text="选择退场城市范围" />
          <CheckBox
            data={cities}
            type="normal"
            vertical={0}
            onChange={({ value }) => setIdArray(value)}
            renderItem={({ item, isSelected }) => (
              <View style={styles.touch}>
                <View style={[styles.chip, isSelected && styles.chosen]}>
                  <Text style={[styles.chipText, isSelected && styles.chosenText]} numberOfLines={1}>
                    {item.label}
                  </Text>
                </View>
              </View>
            )}
          />
        </View>
        <View style={styles.card}>
          <Title text={letter} />
          <Uploader
            {...documentPicture}
            style={styles.uploader}
            value={changeLetterPic}
            onChange={fileId => setChangeLetterPic(fileId ?? '')}
          />
          <Text style={styles.hint}>
            请上传签署盖章的《{letter}》,文件大小2MB以内，支持JPG、BMP、JPEG、PNG
          </Text>
          <View style={styles.templates}>
            <Template name="《区域退场申请书》" url={params.cityQuitTemplateUrl} />
            <Template name="《解除合同申请书》" url={params.quitTemplateUrl} />
          </View>
        </View>
      </ScrollView>
      <FootButton title="提交" busy={isUploading} onPress={submit} />
    </View>
  );
}

/**
 * The star marks the section as required, in line with the two checks on submitting.
 */
const Title = ({ text }: { text: string }) => (
  <Text style={styles.title}>
    {text}
    <Text style={styles.star}> *</Text>
  </Text>
);

/** A link to a blank letter, which opens outside the app. */
const Template = ({ name, url }: { name: string; url?: string | null }) => (
  <Text
    accessibilityRole="link"
    style={styles.template}
    onPress={() => {
      // A missing, null or otherwise unfit address leads to the message instead of a link that
      // can't open. The check also narrows the type, so the address is a string here.
      if (isWebAddress(url)) void Linking.openURL(url);
      else Toast.msg('暂时无法下载，请联系采购');
    }}
  >
    {name}
    <Text style={styles.download}>下载</Text>
  </Text>
);

/**
 * The chip is 32 high, and 6 of padding above and below make a touch area of 44.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  card: { marginTop: 10, paddingVertical: 12, backgroundColor: '#FFFFFF' },
  title: { paddingHorizontal: 15, fontSize: 16, lineHeight: 22, color: color.fontColor },
  star: { color: '#FE5151' },
  // Makes the touch area higher than the chip.
  touch: { paddingVertical: 6 },
  chip: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 5,
    backgroundColor: '#F5F5F5',
  },
  chosen: { backgroundColor: color.theme },
  chipText: { fontSize: 14, color: '#000000' },
  chosenText: { color: '#FFFFFF' },
  uploader: { marginTop: 12, marginHorizontal: 15 },
  hint: { paddingHorizontal: 15, paddingTop: 12, fontSize: 12, lineHeight: 18, color: '#757575' },
  templates: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  template: { paddingVertical: 13, fontSize: 13, lineHeight: 18, color: color.fontColor },
  download: { color: '#0B8F43' },
});

/*
 * Shows one card of fixed certificate rows between a header that goes back and a button at the
 * foot. Rows given as a choice get an arrow at the right; the photo row, a plain value, has none.
 */
import type { ScreenProps } from '@zv/host';
import { ScrollView, View } from 'react-native';
import { FootButton } from '../../ui/FootButton';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { blocks } from '../../ui/theme/blocks';
import { FormCard } from './FormCard';

export const CertificationModify = ({ history }: ScreenProps) => (
  <View style={blocks.page}>
    <ZVHeader title="我的证件修改" onPressLeft={() => history.goBack()} />
    <ScrollView>
      <FormCard
        title="证件信息"
        rows={[
          { label: '证件名称', choice: '食品生产许可证' },
          { label: '证件有效日期', choice: '2019/3/23' },
          { label: '证件照片', value: '图片' },
        ]}
      />
    </ScrollView>
    <FootButton title="提交" onPress={() => {}} />
  </View>
);

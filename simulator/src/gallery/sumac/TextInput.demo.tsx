/*
 * Stacks text fields that cover the required mark, password, error, column, disabled and textarea
 * variants. Only the first and the last field are controlled by state; the others have a fixed
 * value or none, and no change handler.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ TextInput }) => {
  const [value, setValue] = useState('张三');
  // Starts with text so that the textarea, limited to 200 characters, opens already filled in.
  const [reason, setReason] = useState('货车在路上坏了，晚到半小时');
  return (
    <View style={{ gap: 1 }}>
      <TextInput title="联系人" require value={value} onChange={setValue} />
      <TextInput title="手机号" subTitle="用于接收通知" icon="icon_user_outlined" keyboardType="number-pad" />
      <TextInput title="密码" require="right" type="password" value="secret" />
      <TextInput title="车牌号" error errorText="请输入正确的车牌号" value="粤B" />
      <TextInput title="备注" direction="column" />
      <TextInput title="不可编辑" disabled value="已提交" />
      <TextInput
        title="申诉理由"
        require
        type="textarea"
        maxLength={200}
        inputHeight={80}
        value={reason}
        onChange={setReason}
      />
    </View>
  );
});

export default { name: 'TextInput', kit: 'sumac', Demo } satisfies GalleryEntry;

/*
 * Shows what the library can open above a page: dialogs, popups, toasts, dropped messages and
 * portal elements. Nearly everything starts from an Open button whose handler calls a static
 * function of the library, so nothing is kept in React state here. Sheet is the common content of
 * the popups, which makes their frames easy to compare. ThemeLinks comes first because the theme
 * chosen there applies to what is opened afterwards.
 */
import { Button, DropMsg, Portal, PushAlert, Text, Toast, View, ZVModal } from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { ThemeLinks } from './ChosenTheme';

const Open = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Button type="normal" style={{ height: 44, paddingHorizontal: 12 }} onPress={onPress}>
    {children}
  </Button>
);

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;
/**
 * Resolves after the given time and never rejects. The delete button of the first alert returns
 * this promise with 1000, giving the dialog one second of pending work to wait for.
 */
const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));
/**
 * Twenty repeats make the text long enough to exceed an ordinary dialog.
 */
const longText = '供应商应在约定时间内将货品送达指定仓库，并保证货品的质量、数量与订单一致。'.repeat(20);

const Sheet = () => (
  <View style={{ padding: 16, gap: 8 }}>
    <Text style={{ color: '$text_color', fontSize: '$font_size_md' }}>配送说明</Text>
    <Text style={{ color: '$text_color_secondary', lineHeight: 20 }}>
      冷冻品请在 6:00 前送达一号仓，车厢温度不高于 -18℃。
    </Text>
  </View>
);

/**
 * The panel is a JSON string, not an object, so header, body and bottom must survive
 * serialization. Ids are the positions 0 to 2 and stay the same each time the messages are shown.
 */
const messages = [
  ['新订单', '北京一号仓采购西兰花 200 斤，请在 18:00 前确认'],
  ['到货提醒', '车辆 京A·12345 已到达一号仓'],
  ['价格变动', '番茄 5 斤装的结算价调整为 23.50 元'],
].map(([title, content], index) => ({
  global_msg_id: index,
  panel: JSON.stringify({ header: { title }, body: { content, time: '10:30' }, bottom: {} }),
}));

/**
 * Draws each message as a DropMsg and gives it the close callback as its press handler, so
 * pressing a message dismisses it.
 */
const showMessages = () =>
  PushAlert.show(messages, (message, close) => <DropMsg item={message} onPress={close} />);

/**
 * The prompts show two ways to pass what follows the message: a single function that receives the
 * text, or a list of buttons. The login form uses the list and adds two placeholders, one for each
 * field. In the slide-up popup a button opens a centred one on top, to show popups in layers.
 */
const Demo = () => (
  <>
    <Piece name="ZVModal" about="the theme of all that opens here">
      <ThemeLinks />
    </Piece>
    <Piece name="ZVModal" about="alert, prompt and operation" style={row}>
      <Open
        onPress={() =>
          ZVModal.alert('删除报价', '删除后门店将无法下单', [
            { text: '取消' },
            { text: '删除', style: { color: '$error_color' }, onPress: () => wait(1000) },
          ])
        }
      >
        确认（等待一秒）
      </Open>
      <Open onPress={() => ZVModal.alert('供货协议', longText, [{ text: '我已阅读' }], { closable: true })}>
        长文本
      </Open>
      <Open
        onPress={() => ZVModal.prompt('备注', '送货司机可以看到', text => ZVModal.toast(`已保存：${text}`))}
      >
        输入
      </Open>
      <Open
        onPress={() =>
          ZVModal.prompt('司机登录', '', [{ text: '取消' }, { text: '登录' }], 'login-password', '', [
            '手机号',
            '密码',
          ])
        }
      >
        账号密码
      </Open>
      <Open
        onPress={() => ZVModal.operation(['标记为已备货', '打印配送单', '联系采购'].map(text => ({ text })))}
      >
        操作菜单
      </Open>
    </Piece>
    <Piece name="ZVModal" about="popup, popupM, popupCenter and popupSimple" style={row}>
      <Open
        onPress={() =>
          ZVModal.popup({
            title: '配送',
            left: '取消',
            content: <Sheet />,
            isBackRemove: true,
            // Only the confirming side has a handler; the left side is given just its label.
            rightAction: () => ZVModal.toast('已确定'),
          })
        }
      >
        带标题
      </Open>
      <Open
        onPress={() =>
          ZVModal.popupM({ content: <Sheet />, buttonText: '知道了', closable: true, isBackRemove: true })
        }
      >
        卡片
      </Open>
      <Open
        onPress={() => ZVModal.popupCenter({ content: <Sheet />, animationType: 'fade', isBackRemove: true })}
      >
        居中
      </Open>
      <Open onPress={() => ZVModal.popupSimple({ content: <Sheet />, isBackRemove: true })}>顶部</Open>
      <Open
        onPress={() =>
          ZVModal.popupSimple({
            animationType: 'slide-up',
            isBackRemove: true,
            content: (
              <View style={{ paddingBottom: 34 }}>
                <Sheet />
                <Open onPress={() => ZVModal.popupCenter({ content: <Sheet />, isBackRemove: true })}>
                  再打开一层
                </Open>
              </View>
            ),
          })
        }
      >
        底部
      </Open>
    </Piece>
    <Piece name="Toast" about="the library's own, and the kit's" style={row}>
      <Open onPress={() => ZVModal.toast('已提交，等待仓库确认')}>短提示</Open>
      <Open onPress={() => void Toast.success('提交成功')}>成功</Open>
    </Piece>
    <Piece name="PushAlert" about="drops in over the page, which stays in use" style={row}>
      <Open onPress={showMessages}>三条消息</Open>
      <Open onPress={PushAlert.closeAllMessage}>全部关闭</Open>
    </Piece>
    <Piece name="Portal" about="an element above the page until it is taken away" style={row}>
      <Open
        onPress={() => {
          // The press handler inside the element uses key before the assignment is finished, which
          // works because it reads the value only when pressed, after add has returned. Each press
          // of the button runs this again with a key of its own, so an element removes itself and
          // not another.
          const key = Portal.add(
            <Text
              style={{
                position: 'absolute',
                bottom: 60,
                alignSelf: 'center',
                padding: 12,
                backgroundColor: '$container_bg_color',
                color: '$text_color',
              }}
              onPress={() => Portal.remove(key)}
            >
              点我移除
            </Text>,
            true,
          );
        }}
      >
        悬浮
      </Open>
    </Piece>
  </>
);

export default {
  name: 'Portal, PushAlert, Toast, ZVModal',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;

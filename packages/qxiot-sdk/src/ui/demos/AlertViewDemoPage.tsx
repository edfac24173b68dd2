import { Text } from '@norvane/sdk/src/common/Text';
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AlertView, type AlertViewHandle } from '../overlay/AlertView';
import { withNavBar } from '../screen/withNavBar';
import { DemoButton } from './DemoButton';
import { samplePictures } from './samplePictures';

const nothing = () => {};
const message = '这是一段消息。'.repeat(12);
const vertical = '这是一个纵向的Alert';
const paragraph =
  '清洁任务正在进行。如果现在离开，设备会先完成当前房间，再回到充电座；未完成的房间会保留在列表里，下次可以从那里继续。';

export const AlertViewDemoPage = withNavBar(AlertViewDemo, { title: 'AlertViewDemo' });

function AlertViewDemo() {
  const plain = useRef<AlertViewHandle>(null);
  const custom = useRef<AlertViewHandle>(null);
  const testAlert = () => {
    console.log('Aler', 'testAlert', plain.current);
    plain.current?.customAlert('这是一段标题', message, nothing, nothing);
  };
  const testVertical = () =>
    plain.current?.customAlert(vertical, vertical, null, null, {
      confirmTitle: 'Alert',
      cancelTitle: '按钮',
      buttonLayout: 'vertical',
    });
  const testCustomAlert = () => {
    console.log('Aler', 'testCustomAlert', plain.current);
    plain.current?.customAlert('', paragraph, nothing, null, { shouldShowCancel: false });
  };
  return (
    <View>
      <DemoButton title="test-alert" onPress={testAlert} />
      <DemoButton title="test-alert-verticle" onPress={testVertical} />
      <DemoButton title="test-customAlert" onPress={testCustomAlert} />
      <DemoButton title="test-alert" onPress={() => custom.current?.customShow()} />
      <AlertView ref={plain} isModal />
      <AlertView
        ref={custom}
        isModal
        contentWrapStyle={styles.customCard}
        renderContentView={() => (
          <View>
            <Text>自定义视图</Text>
            <Image source={samplePictures.evening} style={styles.picture} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  customCard: { width: 300, backgroundColor: 'yellow' },
  picture: { width: 300, height: 300 },
});

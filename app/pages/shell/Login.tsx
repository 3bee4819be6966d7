/*
 * Draws an icon and three buttons, each of which shows a toast when pressed. The second also
 * passes a callback that shows a further toast.
 */
import { Button } from 'framework/ui-kit/Button';
import { Svg } from 'framework/ui-kit/Svg';
import { Toast } from 'framework/ui-kit/Toast';
import { View } from 'react-native';

export default function Login() {
  return (
    <View style={{ padding: 20 }}>
      <Svg type="back" />
      <Button onPress={() => Toast.info('你好')}>登录</Button>
      <Button onPress={() => Toast._info('你好吗', 1, () => Toast.info('完'))}>登录2</Button>
      <Button onPress={() => Toast.loading('aaa')}>登录3</Button>
    </View>
  );
}

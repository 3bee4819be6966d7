import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HeaderBackground } from '../../images/HeaderBackground';
import { HomeNavBar } from './HomeNavBar';

interface HomeHeaderProps {
  title: string;
  iconName?: string;
  iconLabel?: string;
  /** Told whether the icon or the title was pressed. */
  onPress?: (isIcon: boolean) => void;
  rightContent?: ReactNode;
  /** Stands under the title, on the same picture. */
  children?: ReactNode;
}

/** The top of a home: a large title on the app's picture. */
export const HomeHeader = ({ title, onPress, children, ...bar }: HomeHeaderProps) => (
  <View>
    <HeaderBackground />
    <HomeNavBar {...bar} leftContent={title} onLeftPress={onPress} />
    {children}
  </View>
);

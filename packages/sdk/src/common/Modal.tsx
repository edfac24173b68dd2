// biome-ignore lint/style/noRestrictedImports: this is what others take instead
import { type ModalProps, Modal as PlatformModal } from 'react-native';

const anyWay: ModalProps['supportedOrientations'] = ['portrait', 'portrait-upside-down', 'landscape'];

/** Use it for every window. While one of React Native's own shows, iPhones and iPads turn upright. */
export const Modal = (props: ModalProps) => <PlatformModal supportedOrientations={anyWay} {...props} />;

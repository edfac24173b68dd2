import { type ComponentType, type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import {
  Animated,
  type StyleProp,
  useAnimatedValue,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { UIHelper } from '../screen/UIHelper';
import { BottomPanel } from './BottomPanel';
import { useShown } from './useShown';

export interface BottomModalHandle {
  show(): void;
  /** `onHidden` is called at once when nothing is shown. */
  hide(onHidden?: () => void): void;
  /** Moves the sheet this far below its place, so that its content can drag it. */
  updateTransformY(offset: number): void;
  /** Moves it back to its place. */
  reset(): void;
}

export interface BottomModalProps {
  ref?: Ref<BottomModalHandle>;
  /** In a window of its own. Without one, it rises from the lower edge of the view that draws it: that of the page. */
  isModal?: boolean;
  /** A tap beside the sheet, or the back key. */
  onClose?: () => void;
  wrapStyle?: StyleProp<ViewStyle>;
  /** Below the content: as much as the phone needs, unless given. */
  paddingBottom?: number;
  contentBackgroundColor?: string;
  /** Whether the back key closes a sheet that has no window of its own. */
  shouldUseBackHandler?: boolean;
  defaultShow?: boolean;
}

export interface SheetContentProps {
  /** Opens and closes the sheet from within. */
  parent: RefObject<BottomModalHandle | null>;
}

/** Shows a component as a sheet, made anew each time that it opens. `labelOf` tells what a screen reader calls it. */
export function withBottomModal<Props extends object>(
  Content: ComponentType<Props & SheetContentProps>,
  labelOf?: (props: Props) => string | undefined,
) {
  return function BottomModal({
    ref,
    isModal = false,
    onClose,
    wrapStyle,
    paddingBottom = UIHelper.iphoneSafeareaBottom,
    contentBackgroundColor = 'transparent',
    shouldUseBackHandler = true,
    defaultShow = false,
    ...props
  }: Props & BottomModalProps) {
    const { isVisible, show, hide, hidden } = useShown(defaultShow);
    const { width } = useWindowDimensions();
    const translateY = useAnimatedValue(0);
    const parent = useRef<BottomModalHandle>(null);
    const handle = (): BottomModalHandle => ({
      show,
      hide(onHidden) {
        translateY.setValue(0);
        if (!hide(onHidden)) onHidden?.();
      },
      updateTransformY: offset => translateY.setValue(offset),
      reset: () => translateY.setValue(0),
    });
    useImperativeHandle(parent, handle);
    useImperativeHandle(ref, handle);

    const close = () => {
      onClose?.();
      parent.current?.hide();
    };
    return (
      <BottomPanel
        isVisible={isVisible}
        place={isModal ? 'window' : 'page'}
        usesBackKey={isModal || shouldUseBackHandler}
        label={labelOf?.(props as unknown as Props)}
        distance={200}
        // Up from the lower edge of a page, which may begin below a bar.
        style={{ top: 'auto', right: 'auto', width, height: UIHelper.screenHeight }}
        onClose={close}
        onHidden={hidden}
      >
        <Animated.View
          style={[
            { width, paddingBottom, backgroundColor: contentBackgroundColor, transform: [{ translateY }] },
            wrapStyle,
          ]}
        >
          <Content {...(props as unknown as Props)} parent={parent} />
        </Animated.View>
      </BottomPanel>
    );
  };
}

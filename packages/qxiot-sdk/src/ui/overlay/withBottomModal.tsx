import { type ComponentType, type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { UIHelper } from '../screen/UIHelper';
import { BottomPanel } from './BottomPanel';
import { useShown } from './useShown';

export interface BottomModalHandle {
  show(): void;
  /** Calls `onHidden` once the sheet is gone, or at once if none was open. */
  hide(onHidden?: () => void): void;
  /** Moves the sheet down by this distance. With it, the content can let a finger drag the sheet. */
  updateTransformY(offset: number): void;
  /** Moves it back to its place. */
  reset(): void;
}

export interface BottomModalProps {
  ref?: Ref<BottomModalHandle>;
  /**
   * Opens the sheet in a window of its own. Otherwise, mount it in the outermost view of the page: it rises from the
   * lower edge of the view that contains it.
   */
  isModal?: boolean;
  /** Called when the user closes the sheet with a tap beside it or with the back key. */
  onClose?: () => void;
  wrapStyle?: StyleProp<ViewStyle>;
  /** The space below the content. By default, it is the phone's inset at the lower edge. */
  paddingBottom?: number;
  /** Transparent by default. */
  contentBackgroundColor?: string;
  /** Whether the back key closes a sheet that has no window of its own. */
  shouldUseBackHandler?: boolean;
  defaultShow?: boolean;
}

export interface SheetContentProps {
  /** Lets the content open and close its own sheet. */
  parent: RefObject<BottomModalHandle | null>;
}

/**
 * Shows a component as a sheet. The component is mounted anew each time that the sheet opens. `labelOf` returns the
 * name for screen readers.
 */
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
            {
              width,
              // "auto" fills what the sheet's margins leave. Any other width stands in the middle.
              alignSelf: StyleSheet.flatten(wrapStyle)?.width === 'auto' ? 'stretch' : 'center',
              paddingBottom,
              backgroundColor: contentBackgroundColor,
              transform: [{ translateY }],
            },
            wrapStyle,
          ]}
        >
          <Content {...(props as unknown as Props)} parent={parent} />
        </Animated.View>
      </BottomPanel>
    );
  };
}

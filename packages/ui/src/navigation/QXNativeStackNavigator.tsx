import { useRecordEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, useEffect } from 'react';
import { type BackHandler, useCollapsibleHeaderContainerStore } from './useCollapsibleHeaderContainerStore';

// Made once: a new navigator type would drop the stack and its mounted pages.
const Stack = createNativeStackNavigator<ParamListBase>();

type StackProps = ComponentProps<typeof Stack.Navigator>;
type ScreenListeners = StackProps['screenListeners'];

/** One page of the stack. Its name is also what page views report. */
export type NavigatorRoute = Pick<
  ComponentProps<typeof Stack.Screen>,
  'name' | 'options' | 'listeners' | 'initialParams'
> & { component: React.ComponentType };

export interface QXNativeStackNavigatorProps extends Omit<StackProps, 'children'> {
  routers: NavigatorRoute[];
  /** Pages whose views are not counted, such as those that host a stack of their own. */
  excludePages?: string[];
  /** Whether the end of this stack counts as the end of the plug-in. */
  recordPluginEvent?: boolean;
  /** What the back button of the pages does, published for this plug-in. */
  onPressBack?: BackHandler;
}

/** The stack in which every page is shown. It counts a page view at each change of its state. */
export function QXNativeStackNavigator({
  routers,
  screenListeners,
  excludePages = [],
  recordPluginEvent = true,
  onPressBack,
  ...stackProps
}: QXNativeStackNavigatorProps) {
  const { onRecordView, onClosePlugin } = useRecordEvent();
  const setGoBack = useCollapsibleHeaderContainerStore(state => state.setGoBack);

  useEffect(() => {
    if (onPressBack) setGoBack(onPressBack);
  }, [onPressBack, setGoBack]);

  useEffect(() => (recordPluginEvent ? onClosePlugin : undefined), [recordPluginEvent, onClosePlugin]);

  const recordingListeners: ScreenListeners = screen => {
    const listeners = typeof screenListeners === 'function' ? screenListeners(screen) : screenListeners;
    return {
      ...listeners,
      state: event => {
        listeners?.state?.(event);
        if (!excludePages.includes(screen.route.name)) onRecordView(screen.route.name);
      },
    };
  };

  return (
    <Stack.Navigator {...stackProps} screenListeners={recordingListeners}>
      {routers.map(({ name, component, options, listeners, initialParams }) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={options}
          listeners={listeners}
          initialParams={initialParams}
        />
      ))}
    </Stack.Navigator>
  );
}

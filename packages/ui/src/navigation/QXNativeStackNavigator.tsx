import { useRecordEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, type ComponentType, type JSXElementConstructor, useEffect } from 'react';
import type { WithOwnFields } from '../WithOwnFields';
import { type BackHandler, useCollapsibleHeaderContainerStore } from './useCollapsibleHeaderContainerStore';

// Created once, at the top level: another navigator type would unmount all pages.
const Stack = createNativeStackNavigator<ParamListBase>();

type StackProps = ComponentProps<typeof Stack.Navigator>;
type ScreenListeners = StackProps['screenListeners'];

/** A page of the stack. Its name is also used to record page views. */
export type NavigatorRoute = Pick<
  ComponentProps<typeof Stack.Screen>,
  'name' | 'options' | 'listeners' | 'initialParams'
> & {
  /** Gets `route` and `navigation`. */
  component: JSXElementConstructor<never>;
};

export interface QXNativeStackNavigatorProps extends Omit<StackProps, 'children'> {
  routers: WithOwnFields<NavigatorRoute>[];
  /** Pages whose views aren't recorded, such as those that contain a stack of their own. */
  excludePages?: string[];
  /** Whether unmounting this stack is recorded as the end of the plug-in. */
  recordPluginEvent?: boolean;
  /** The action of the pages' back button. It is made available to all pages of the plug-in. */
  onPressBack?: BackHandler;
}

/** The stack that shows the pages. It records a page view at each change of page. */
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
          component={component as ComponentType}
          options={options}
          listeners={listeners}
          initialParams={initialParams}
        />
      ))}
    </Stack.Navigator>
  );
}

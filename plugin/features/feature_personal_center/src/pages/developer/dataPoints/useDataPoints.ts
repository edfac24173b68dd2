/*
 * Connects a page to one device: it selects the device, listens for updates, loads the data points
 * once and turns each event into a log entry. `refresh` and `publish` run as page tasks and log
 * their start and their outcome. The selection must come first, and it happens again when the duid
 * or key changes.
 */
import type { IotDevice } from '@norvane/sdk/src/devices/HomeDevices';
import { type DataPoints, QXPluginDevice } from '@norvane/sdk/src/host/QXPluginDevice';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { formatValue } from '@norvane/sdk/src/log/formatValue';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import {
  addDpsChangeListener,
  loadDps,
  publishDps,
  removeDpsChangeListener,
} from '@qxplugin/qxiot-sdk/src/dataPoints/dataPoints';
import { useEffect, useEffectEvent, useState } from 'react';
import { Alert } from 'react-native';
import { type LogEntry, logEntry, withEntry } from './logEntry';

export const exampleCommand = '{"201":1}';

/** Watches a device's data points, with what a developer does with them. */
export function useDataPoints({ duid, localKey = '' }: IotDevice) {
  const runTask = usePageTask();
  const [log, setLog] = useState<LogEntry[]>([]);

  function add(...entry: Parameters<typeof logEntry>): void {
    const made = logEntry(...entry);
    // Updates and replies arrive at any time, so the entry is added to the latest log and not to
    // the one of an older render.
    setLog(entries => withEntry(entries, made));
  }

  const received = useEffectEvent((update: unknown) => {
    console.log('DP更新事件:', update);
    add('receive', '接收到设备DP数据更新', update);
  });
  const loaded = useEffectEvent((points: unknown) => {
    console.log('初始DP数据加载:', points);
    if (points) add('load', '初始化加载设备DP数据', points);
  });
  useEffect(() => {
    // A load can't be called back. This drops a reply that comes after the page has closed or
    // moved to another device.
    let isOpen = true;
    // One function for adding and removing, so that the cleanup takes off the very listener that
    // was added.
    const hear = (update: unknown) => received(update);
    // Selects the device for all calls that follow: they don't name one.
    tellHost(() => QXPluginDevice?.subscription(duid, localKey));
    addDpsChangeListener(hear);
    loadDps().then(
      points => isOpen && loaded(points),
      // The developer hasn't asked for this. A refresh that fails is reported below.
      () => {},
    );
    return () => {
      isOpen = false;
      removeDpsChangeListener(hear);
    };
  }, [duid, localKey]);

  return {
    log,
    clear: () => setLog([]),

    async refresh(): Promise<void> {
      add('load', '手动刷新DP数据');
      try {
        const points = await runTask(loadDps);
        if (points) add('load', '手动刷新DP数据成功', points);
      } catch (error) {
        console.error('刷新DP数据失败:', error);
        add('load', '手动刷新DP数据失败', error);
      }
    },

    /** Resolves with whether the command was sent. If not, an alert has told why. */
    async publish(text: string): Promise<boolean> {
      let command: DataPoints;
      try {
        // Parsing comes before logging, so `{201}` gives an alert but no entry. Any JSON value
        // passes, a bare 7 too.
        command = JSON.parse(text);
      } catch {
        Alert.alert('格式错误', `请输入有效的JSON格式，例如: ${exampleCommand}`);
        return false;
      }
      add('send', `发送自定义DP命令: ${text}`, command);
      try {
        const reply = await runTask(() => publishDps(command));
        console.log('自定义DP发送成功:', reply);
        add('send', '自定义DP命令发送成功，服务器响应', reply);
        return true;
      } catch (error) {
        console.error('自定义DP发送失败:', error);
        add('send', '自定义DP命令发送失败', error);
        Alert.alert('发送失败', `DP命令发送失败: ${reasonOf(error)}`);
        return false;
      }
    },
  };
}

function reasonOf(error: unknown): string {
  // `Object` turns null and undefined into an empty object, so reading from them doesn't throw. `{
  // code: 7, message: 'busy' }` gives "busy"; without either text the whole error is formatted.
  const { message, msg } = Object(error) as { message?: string; msg?: string };
  return message || msg || formatValue(error);
}

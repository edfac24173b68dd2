import { patiently } from '@norvane/sdk/src/host/hostContract';
import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { useEffect } from 'react';
import { create } from 'zustand';

/** Kept, so that the page shows it at once when it is opened again. */
const useKeptVersion = create(() => 'V()');

/** The phone app's own version, as in "V5.0.0(110)". */
export function useAppVersion(): string {
  useEffect(() => {
    attempt('getAppConfig', Promise.resolve(patiently(QXProfileTurboModule)?.getAppConfig())).then(config => {
      const { versionName, versionCode = '' } = config ?? {};
      if (versionName) useKeptVersion.setState(`V${versionName}(${versionCode})`);
    });
  }, []);
  return useKeptVersion();
}

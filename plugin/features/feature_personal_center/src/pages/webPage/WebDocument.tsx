import { getCurrentReachable } from '@norvane/sdk/src/host/AppSysBridge';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { DocumentView } from '@norvane/ui/src/page/DocumentView';
import { useEffect, useEffectEvent, useState } from 'react';
import type { DocumentName } from '../../shell/documents/documentTitles';
import { type Addresses, findDocument } from '../../shell/documents/findDocument';
import { paintScript } from '../../shell/documents/paintScript';
import { useColors } from '../../shell/theme/ThemeStore';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';

interface Props {
  name: DocumentName;
  onFail: () => void;
}

/** Finds the document and shows it in the language and the colours of the app. */
export function WebDocument({ name, onFail }: Props) {
  const colors = useColors();
  const language = useLanguageStore(store => store.language);
  const [addresses, setAddresses] = useState<Addresses>();
  const [isLoaded, setIsLoaded] = useState(false);
  const fail = useEffectEvent(onFail);

  useEffect(() => {
    let isWanted = true;
    const find = async () => {
      try {
        const [found, network] = await Promise.all([findDocument(name), getCurrentReachable()]);
        if (!isWanted) return;
        if (network?.isReachable === false) fail();
        else setAddresses(found);
      } catch (error) {
        QXLog.warn('findDocument', error);
        if (isWanted) fail();
      }
    };
    find();
    return () => {
      isWanted = false;
    };
  }, [name]);

  return (
    <>
      {addresses && (
        <DocumentView
          address={addressIn(addresses, language)}
          script={paintScript(colors)}
          style={{ backgroundColor: colors.pageBackgroundColor }}
          onLoad={() => setIsLoaded(true)}
          onFail={onFail}
        />
      )}
      {!isLoaded && <LoadingAnimationOverlay />}
    </>
  );
}

/** The address in the language of the app, else in English, else in any language. */
const addressIn = (addresses: Addresses, language: string): string =>
  addresses[language] || addresses.en || Object.values(addresses).find(Boolean) || '';

import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListSelectValueItem } from '@norvane/ui/src/list/ListSelectItem';
import { ListTextItem } from '@norvane/ui/src/list/ListTextItem';
import { Dialog } from '@norvane/ui/src/overlay/Dialog';
import type { ProfileDetailPageClickEventID } from '../../../shell/clickEvents';
import { useDialogs } from '../../../shell/overlays/useDialogs';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useInfoStore } from '../../../shell/user/useInfoStore';
import type { Place } from './Place';

interface Props extends Place {
  title: string;
  /** Partly hidden by asterisks. Empty where nothing is linked. */
  contact: string;
  /** The account has no other contact, so this one can't be unlinked. */
  isOnlyOne: boolean;
  /** Asked before the contact is unlinked. */
  question: string;
  onLink: () => void;
  onUnlink: () => void;
  clickKeys: Record<'row' | 'confirm' | 'cancel', ProfileDetailPageClickEventID>;
}

/** A phone number or an e-mail address of the account. A press links one, or asks whether to unlink it. */
export function ContactRow({ contact, isOnlyOne, question, onLink, onUnlink, clickKeys, ...titled }: Props) {
  const { u_none_linked, u_to_unbind, u_cancel } = useTexts(localizationStrings);
  const isKnown = useInfoStore(store => store.qxuid !== '');
  const dialogs = useDialogs<'question'>();
  const row = { ...titled, trailingText: contact || (isKnown ? u_none_linked : '') };
  return (
    <>
      {isOnlyOne || !isKnown ? (
        <ListTextItem {...row} />
      ) : (
        <ListSelectValueItem
          {...row}
          onPress={contact ? () => dialogs.open('question') : onLink}
          clickEvent={{ key: clickKeys.row }}
        />
      )}
      <Dialog
        {...dialogs.propsOf('question')}
        content={question}
        primaryButtonTitle={u_to_unbind}
        primaryButtonCallback={{
          onPress: () => dialogs.close(onUnlink),
          clickEvent: { key: clickKeys.confirm },
        }}
        secondaryButtonTitle={u_cancel}
        secondaryButtonCallback={{
          onPress: () => dialogs.close(),
          clickEvent: { key: clickKeys.cancel },
        }}
      />
    </>
  );
}

import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useWords } from '@norvane/sdk/src/strings/useWords';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { SheetInput } from '@norvane/ui/src/input/SheetInput';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { useState } from 'react';
import { ProfileDetailPageClickEventID as Click } from '../../../shell/clickEvents';
import { getErrorMessage } from '../../../shell/errors/getErrorMessage';
import { useDialogs } from '../../../shell/overlays/useDialogs';
import { localizationStrings, say } from '../../../shell/strings/localizationStrings';
import { useImages } from '../../../shell/theme/ThemeStore';
import { changeAccount } from '../../../shell/user/changeAccount';
import { useInfoStore } from '../../../shell/user/useInfoStore';
import { IconLine } from './IconLine';

const maxLength = 20;

/** The user's name, with the sheet on which it is changed. */
export function Nickname() {
  const texts = useTexts(localizationStrings);
  const { edit } = useImages();
  const { colors, images } = useUIThemeStore(store => store.theme);
  const nickname = useInfoStore(store => store.nickname ?? '');
  const [typed, setTyped] = useState('');
  const [refusal, setRefusal] = useState<Wording>();
  const inWords = useWords();
  const dialogs = useDialogs<'nickname'>();
  const run = usePageTask();
  const isTooLong = typed.length > maxLength;

  function type(text: string): void {
    setTyped(text);
    setRefusal(undefined);
  }

  async function save(): Promise<void> {
    const name = typed.trim();
    if (!name) return setRefusal(say('u_nickname_cannot_be_empty'));
    try {
      await run(() => changeAccount(() => getProfileRepository().updateNickname(name), { nickname: name }));
      dialogs.close();
      useToastStore.getState().showToast(say('u_modify_success'));
    } catch (error) {
      QXLog.error('修改昵称失败 err=', error);
      // With this code, nicknames can't be changed at all for now, so the sheet is of no use.
      const isClosed = codeOfError(error) === ErrorCode.PRC_LOCALE_LIMIT_ERROR;
      if (!isClosed) return setRefusal(getErrorMessage(error));
      dialogs.close();
      useToastStore.getState().showToast(getErrorMessage(error));
    }
  }

  return (
    <>
      <IconLine
        text={nickname}
        textStyle={[textStyle.headline3Bold, { color: colors.Labels.Primary }]}
        icon={edit}
        iconSize={16}
        accessibilityLabel={`${nickname} ${texts.a11y_edit}`}
        onPress={() => {
          type(nickname);
          dialogs.open('nickname');
        }}
        clickKey={Click.profile_detail_edit_nickname}
      />
      <SheetInput
        {...dialogs.propsOf('nickname')}
        title={texts.u_menu_nickname}
        placeholder={texts.u_input}
        text={typed}
        onTextChanged={type}
        maxTextLength={maxLength}
        limitTextLength={false}
        showTextLength
        showTip
        errorTips={isTooLong ? texts.u_max_20_characters : inWords(refusal)}
        clearIconSource={images.IcInputClear}
        onTextClear={{
          onPress: () => type(''),
          clickEvent: { key: Click.profile_detail_modify_nickname_text_clear },
        }}
        primaryButtonTitle={texts.u_confirm}
        primaryButtonDisabled={!typed || isTooLong}
        primaryButtonCallback={{
          onPress: save,
          clickEvent: { key: Click.profile_detail_modify_nickname_confirm },
        }}
        closeButtonCallback={{
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.profile_detail_modify_nickname_close },
        }}
      />
    </>
  );
}

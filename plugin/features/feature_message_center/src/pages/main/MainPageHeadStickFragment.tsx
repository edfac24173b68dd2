import { Text } from '@norvane/sdk/src/common/Text';
import { type MessageKind, messageKinds } from '@norvane/sdk/src/messages/messageKinds';
import { noticeUserInTime } from '@norvane/sdk/src/session/noticeUserInTime';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListAvatarSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import { spacing } from '@norvane/ui/src/theme/scales';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { StyleSheet } from 'react-native';
import { ClickID } from '../../shell/ClickID';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useImages } from '../../shell/theme/useImages';
import { useMessageNavigation } from '../../shell/useMessageNavigation';
import { MessageTitleText } from '../../shell/widgets/MessageTitleText';
import type { MainPageState } from './useMainPageViewModel';

/** Each page has a picture of the same name. */
const rows = {
  PromotionMessage: { title: 'promotion_message', key: ClickID.clickPromotion },
  SystemMessage: { title: 'system_message', key: ClickID.clickSystem },
  ShareMessage: { title: 'share_message', key: ClickID.clickShare },
} as const satisfies Record<MessageKind['page'], object>;
const categories = Object.values(messageKinds);

/** The top of the main page: its title, the categories of messages, and the heading of the devices. */
export function MainPageHeadStickFragment({ state }: { state: MainPageState }) {
  const texts = useTexts(localizationStrings);
  const images = useImages();
  const colors = useUIThemeStore(store => store.theme.colors);
  const { navigate, isFocused } = useMessageNavigation();
  const open = async (page: (typeof categories)[number]['page']) => {
    // Checked before the page opens, because a change of user closes all open pages.
    await noticeUserInTime();
    // On a slow phone, several rows may have been tapped by now.
    if (isFocused()) navigate(page);
  };
  return (
    <>
      <MessageTitleText text={texts.message_center} />
      <ListGroup style={styles.card}>
        {categories.map(({ page, badge }, index) => (
          <ListAvatarSelectItem
            key={page}
            title={texts[rows[page].title]}
            iconSource={images[page]}
            badgeShow={state[badge]}
            listItemIndex={index}
            listNumber={categories.length}
            clickEvent={{ key: rows[page].key }}
            onPress={() => open(page)}
          />
        ))}
      </ListGroup>
      <Text
        accessibilityRole="header"
        style={[textStyle.subheadline1Bold, styles.heading, { color: colors.Labels.Primary }]}
      >
        {texts.device_message}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: spacing.spacing_16 },
  heading: {
    marginTop: spacing.spacing_30,
    marginHorizontal: spacing.spacing_32,
    marginBottom: spacing.spacing_12,
  },
});

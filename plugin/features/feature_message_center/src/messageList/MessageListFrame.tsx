import { getStatisticsRepository } from '@norvane/sdk/src/composition/getStatisticsRepository';
import { type MessageItem, messageKey } from '@norvane/sdk/src/messages/MessageItem';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { LongList } from '@norvane/ui/src/list/LongList';
import { isLowWindow } from '@norvane/ui/src/page/isLowWindow';
import { spacing } from '@norvane/ui/src/theme/scales';
import { useRoute } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ClickID } from '../shell/ClickID';
import { localizationStrings, say } from '../shell/strings/localizationStrings';
import { useImages } from '../shell/theme/useImages';
import { useMessageNavigation } from '../shell/useMessageNavigation';
import { EmptyState } from '../shell/widgets/EmptyState';
import { MessagePageFrame } from '../shell/widgets/MessagePageFrame';
import { MessageTitleText } from '../shell/widgets/MessageTitleText';
import { ClearAllDialog, useDialogStore } from './ClearAllDialog';
import type { MessageListState } from './useMessageDetailViewModel';

interface Props {
  title: string;
  state: MessageListState;
  itemRenderer: (message: MessageItem, index: number) => ReactElement;
  /** Deletes all messages and returns whether that worked. Without it, the page has no button for clearing. */
  onDeleteMessage?: () => Promise<boolean>;
}

/** The frame of all pages that list messages. */
export function MessageListFrame({ title, state, itemRenderer, onDeleteMessage }: Props) {
  const { isConnected, payload, isInitialized } = state;
  const texts = useTexts(localizationStrings);
  const { Delete } = useImages();
  const navigation = useMessageNavigation();
  const { key, name } = useRoute();
  const { height } = useWindowDimensions();

  const askToClear = () => {
    getStatisticsRepository().onClick(name, ClickID.delete);
    useDialogStore.setState(key);
  };
  const clear = async () => {
    if (!isConnected) return;
    const isCleared = await onDeleteMessage?.();
    if (isCleared && navigation.isFocused()) useToastStore.getState().showToast(say('message_cleared'));
  };

  return (
    <MessagePageFrame
      rightIcon={onDeleteMessage && payload.length > 0 ? Delete : undefined}
      label={texts.a11y_delete_all_message}
      onRightClick={askToClear}
    >
      {/* The same list is used with and without messages. Otherwise the title would be mounted again. */}
      <LongList
        data={payload}
        keyExtractor={messageKey}
        renderItem={({ item, index }) => itemRenderer(item, index)}
        ListHeaderComponent={<MessageTitleText text={title} />}
        ListEmptyComponent={
          isInitialized ? (
            <EmptyState
              isKnown={isConnected}
              text={texts.no_message}
              spaceAbove={isLowWindow(height) ? 0 : 170}
            />
          ) : null
        }
        contentContainerStyle={styles.content}
      />
      {onDeleteMessage ? <ClearAllDialog onConfirm={clear} /> : null}
    </MessagePageFrame>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 90 } });

/** The style of a message's card, for a `ListGroup`. */
export const itemStyle = { marginHorizontal: spacing.spacing_16, marginBottom: spacing.spacing_20 };

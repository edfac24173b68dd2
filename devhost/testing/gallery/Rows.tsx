import { ListButtonItem } from '@norvane/ui/src/list/ListButtonItem';
import {
  ListCheckboxFrontItem,
  ListCheckboxItem,
  ListPhotoCheckboxItem,
} from '@norvane/ui/src/list/ListCheckboxItem';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListIconItem } from '@norvane/ui/src/list/ListIconItem';
import { ListPhotoRadioItem, ListRadioFrontItem, ListRadioItem } from '@norvane/ui/src/list/ListRadioItem';
import {
  ListAvatarSelectItem,
  ListPhotoSelectItem,
  ListPhotoSelectValueItem,
  ListSelectItem,
  ListSelectValueItem,
} from '@norvane/ui/src/list/ListSelectItem';
import { ListPhotoSwitchItem, ListSwitchItem } from '@norvane/ui/src/list/ListSwitchItem';
import {
  ListAvatarItem,
  ListPhotoItem,
  ListPhotoValueItem,
  ListTextItem,
} from '@norvane/ui/src/list/ListTextItem';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import type { ReactNode } from 'react';
import { Sample } from './Sample';
import { useTexts } from './texts';

const clickEvent = { key: 'gallery' };
const press = { onPress: () => {}, clickEvent };

export function Rows() {
  const { language, english, security, securityExplained, robot, update, agree, remove } = useTexts();
  const { images } = useUIThemeStore(state => state.theme);
  const icon = images.IcPwdClearText;
  const picture = { uri: `data:image/svg+xml,${encodeURIComponent(drawing)}` };
  return (
    <>
      <ListGroup>
        <ListSelectItem {...press} title={security} listItemIndex={0} listNumber={3} />
        <ListSelectValueItem
          {...press}
          title={language}
          trailingText={english}
          listItemIndex={1}
          listNumber={3}
        />
        <ListSelectItem {...press} title={security} iconSource={icon} explain={securityExplained} />
        <ListSelectItem {...press} title={security} explain={securityExplained} listItemValid={false} />
        <ListSelectValueItem {...press} title={language} trailingText={securityExplained} />
      </ListGroup>
      <ListGroup>
        <ListPhotoSelectItem {...press} title={robot} iconSource={picture} badgeShow />
        <ListPhotoSelectItem {...press} title={robot} explain={update} iconSource={picture} badgeShow />
        <ListAvatarSelectItem {...press} title={update} explain={securityExplained} iconSource={picture} />
        <ListPhotoSelectValueItem {...press} title={robot} trailingText={english} iconSource={picture} />
      </ListGroup>
      <ListGroup>
        <ListTextItem title={language} trailingText={english} onPressInfoIcon={press} />
        <ListPhotoValueItem title={robot} trailingText={english} iconSource={picture} />
        <ListPhotoItem title={robot} explain={update} iconSource={picture} />
        <ListAvatarItem title={robot} iconSource={picture} />
        <ListButtonItem
          title={robot}
          explain={update}
          onPress={press.onPress}
          buttonTitle={remove}
          buttonClickEvent={clickEvent}
          isDangerButton
        />
      </ListGroup>
      <ListGroup>
        <Choice>
          {(isOn, turn) => <ListSwitchItem title={agree} switchValue={isOn} onSwitchValueChange={turn} />}
        </Choice>
        <Choice>
          {(isOn, turn) => (
            <ListPhotoSwitchItem
              title={robot}
              iconSource={picture}
              switchValue={isOn}
              onSwitchValueChange={turn}
            />
          )}
        </Choice>
        <Choice>
          {(isOn, turn) => <ListRadioItem title={english} radioSelected={isOn} onPressRadio={turn} />}
        </Choice>
        <Choice>
          {(isOn, turn) => (
            <ListRadioFrontItem
              title={english}
              explain={securityExplained}
              radioSelected={isOn}
              onPressRadio={turn}
            />
          )}
        </Choice>
        <Choice>
          {(isOn, turn) => (
            <ListPhotoRadioItem title={robot} iconSource={picture} radioSelected={isOn} onPressRadio={turn} />
          )}
        </Choice>
        <Choice>
          {(isOn, turn) => <ListCheckboxItem title={agree} checkboxSelected={isOn} onPressCheckbox={turn} />}
        </Choice>
        <Choice>
          {(isOn, turn) => (
            <ListCheckboxFrontItem title={english} checkboxSelected={isOn} onPressCheckbox={turn} />
          )}
        </Choice>
        <Choice>
          {(isOn, turn) => (
            <ListPhotoCheckboxItem
              title={robot}
              explain={update}
              iconSource={picture}
              checkboxSelected={isOn}
              onPressCheckbox={turn}
            />
          )}
        </Choice>
        <ListIconItem
          {...press}
          title={english}
          iconSource={icon}
          trailingIconSource={images.ListIconSelected}
        />
      </ListGroup>
    </>
  );
}

interface ChoiceProps {
  children: (isOn: boolean, turn: typeof press & { onValueChange: () => void }) => ReactNode;
}

/** A row that can be turned on and off. */
const Choice = ({ children }: ChoiceProps) => (
  <Sample start={true}>
    {(isOn, setIsOn) => {
      const turn = () => setIsOn(!isOn);
      return children(isOn, { onPress: turn, onValueChange: turn, clickEvent });
    }}
  </Sample>
);

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" fill="#8e8e93"/>
  <circle cx="20" cy="20" r="13" fill="#fff"/><circle cx="20" cy="20" r="4" fill="#8e8e93"/></svg>`;

/*
 * Lists the ways in which this user can prove to own the account and leads to the page for the
 * chosen one. KnownUser supplies the user and waysToProve picks the ways. A question that came
 * with the route is looked up by its ticket and handed on under a new ticket, so the next page
 * knows what the proof is for.
 */
import { UserAuthType } from '@norvane/sdk/src/account/UserAuthType';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListSelectItem } from '@norvane/ui/src/list/ListSelectItem';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { StyleSheet } from 'react-native';
import { KnownUser } from '../../shell/authentication/KnownUser';
import { type Question, questions } from '../../shell/authentication/Question';
import { waysToProve } from '../../shell/authentication/waysToProve';
import { AuthPageClickEventID } from '../../shell/clickEvents';
import { useFormTitle } from '../../shell/forms/useFormTitle';
import { Redirect } from '../../shell/Redirect';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useGoBack } from '../../shell/useGoBack';
import { useProfileNavigation } from '../../shell/useProfileNavigation';

/**
 * Links each way to its text key, page and click event. The const assertion keeps the strings as
 * literal types, which lets navigate and the texts accept them. A way that waysToProve can return
 * needs an entry here, or reading its title would throw.
 */
const ways = {
  [UserAuthType.PASSWORD]: {
    title: 'auth_password',
    page: 'QXAuthenticationByPasswordView',
    key: AuthPageClickEventID.auth_list_password,
  },
  [UserAuthType.MOBILE]: {
    title: 'auth_mobile',
    page: 'QXAuthenticationByMobileView',
    key: AuthPageClickEventID.auth_list_mobile,
  },
  [UserAuthType.EMAIL]: {
    title: 'auth_email',
    page: 'QXAuthenticationByEmailView',
    key: AuthPageClickEventID.auth_list_email,
  },
} as const;

/** Lets the user choose how to prove to own the account. */
export const AuthenticationPage: Page<ProfileRoutes, 'QXAuthenticationView'> = ({ route }) => {
  const { u_authentication } = useTexts(localizationStrings);
  // Without a ticket in the route there may be no question. The list still works then, and the
  // next page opens without parameters.
  const question = questions.useGiven(route.params?.ticket);
  return (
    <KnownUser title={u_authentication}>
      {user => {
        // A user with no way to prove anything would face an empty list, so they are sent on to
        // bind an email address.
        const offered = waysToProve(user);
        if (offered.length === 0) return <Redirect to="QXBindEmailView" />;
        return <Ways offered={offered} question={question} />;
      }}
    </KnownUser>
  );
};

/**
 * A component of its own because hooks such as useGoBack can't be called inside the function given
 * to KnownUser, which is no component.
 */
function Ways({ offered, question }: { offered: UserAuthType[]; question: Question | undefined }) {
  const texts = useTexts(localizationStrings);
  const navigation = useProfileNavigation();
  const goBack = useGoBack();
  const titleLook = useFormTitle();
  return (
    <CollapsibleHeaderContainer title={texts.u_authentication} {...titleLook} onPressBack={goBack}>
      <ListGroup style={styles.list}>
        {offered.map((way, index) => {
          // The ticket is made in the press handler and not while rendering, so redrawing the list
          // hands out none, and each press gives the question anew.
          const { title, page, key } = ways[way];
          return (
            <ListSelectItem
              key={way}
              title={texts[title]}
              listItemIndex={index}
              listNumber={offered.length}
              onPress={() => navigation.navigate(page, question && { ticket: questions.give(question) })}
              clickEvent={{ key }}
            />
          );
        })}
      </ListGroup>
    </CollapsibleHeaderContainer>
  );
}

const styles = StyleSheet.create({ list: { marginHorizontal: 16 } });

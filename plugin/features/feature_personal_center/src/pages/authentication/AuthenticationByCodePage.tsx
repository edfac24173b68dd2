/*
 * Two pages that prove ownership with a code, one sent to the phone number and one to the email
 * address. KnownUser supplies the user, from whom each page builds the recipient for the shared
 * CodeProofForm, and the route's parameters go along as what was asked.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { KnownUser } from '../../shell/authentication/KnownUser';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { CodeProofForm } from './CodeProofForm';

/**
 * The defaults stand in for undefined fields only; a null would pass through to the form.
 */
export const AuthenticationByMobilePage: Page<ProfileRoutes, 'QXAuthenticationByMobileView'> = ({
  route,
}) => {
  const { auth_mobile } = useTexts(localizationStrings);
  return (
    <KnownUser title={auth_mobile}>
      {({ mobile: name = '', countrycode = '', country = '' }) => (
        <CodeProofForm recipient={{ kind: 'mobile', name, countrycode, country }} asked={route.params} />
      )}
    </KnownUser>
  );
};

/**
 * An email address needs no country, so both country fields are empty just to complete the
 * recipient.
 */
export const AuthenticationByEmailPage: Page<ProfileRoutes, 'QXAuthenticationByEmailView'> = ({ route }) => {
  const { auth_email } = useTexts(localizationStrings);
  return (
    <KnownUser title={auth_email}>
      {({ email: name = '' }) => (
        <CodeProofForm
          recipient={{ kind: 'email', name, countrycode: '', country: '' }}
          asked={route.params}
        />
      )}
    </KnownUser>
  );
};

import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { ProfileRoutes } from '../routes';
import { localizationStrings, type TextKey } from '../strings/localizationStrings';
import type { AppTheme } from '../theme/AppTheme';
import { useImages } from '../theme/ThemeStore';
import { type Updates, useGlobalUpdates } from '../updates/globalUpdateStore';
import { useProfileNavigation } from '../useProfileNavigation';
import { Cell } from './Cell';
import { CellGroup } from './CellGroup';

/** The pages that can be opened without parameters. */
type PlainRoute = {
  [Name in keyof ProfileRoutes]: undefined extends ProfileRoutes[Name] ? Name : never;
}[keyof ProfileRoutes];

export interface MenuRow {
  title: TextKey;
  icon: keyof AppTheme['Images'];
  /** What a press opens, unless the page does something else. */
  opens?: PlainRoute;
  /** The field of `globalUpdateStore` that tells whether the row has a red dot. */
  news?: keyof Updates;
  /** The numbers of the other rows stay as if this one were there. */
  isHidden?: boolean;
}

interface Props {
  /** One card for each. */
  groups: MenuRow[][];
  /** Values and actions that the page gives to single rows, by their titles. */
  own: { [Title in TextKey]?: { text?: string; onPress: () => void } };
}

/** The rows of a menu page. Screen readers hear their numbers, which run through all cards. */
export function Menu({ groups, own }: Props) {
  const texts = useTexts(localizationStrings);
  const images = useImages();
  const updates = useGlobalUpdates();
  const { navigate } = useProfileNavigation();
  const rows = groups.flat();
  return groups.map(group => (
    <CellGroup key={group[0]?.title}>
      {group
        .filter(({ isHidden }) => !isHidden)
        .map(row => (
          <Cell
            key={row.title}
            title={texts[row.title]}
            icon={images[row.icon]}
            hasNews={row.news && updates[row.news]}
            onPress={() => row.opens && navigate(row.opens)}
            {...own[row.title]}
            index={rows.indexOf(row)}
            count={rows.length}
          />
        ))}
    </CellGroup>
  ));
}

import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { useRoute } from '@react-navigation/native';

/** Stands where a page will be: its name and the way back. */
export const PlaceholderPage = () => <CollapsibleHeaderContainer title={useRoute().name} />;

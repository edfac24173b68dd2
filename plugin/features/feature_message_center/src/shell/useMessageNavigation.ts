import { useTypedNavigation } from '@norvane/ui/src/navigation/useTypedNavigation';
import type { MessageRoutes } from './PageName';

export const useMessageNavigation = () => useTypedNavigation<MessageRoutes>();

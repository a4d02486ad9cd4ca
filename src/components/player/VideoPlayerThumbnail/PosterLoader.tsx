import { useRealm } from '@/components/contexts/RealmContext';
import { Loader } from '@/components/ui/Loader';

/** Looks like the loader of the player, which replaces the poster while the stream still loads. */
export const PosterLoader = () => <Loader size={56} color={useRealm().theme.colors.primary} />;

import { memo, useState } from 'react';
import { useRealm } from '@/components/contexts/RealmContext';
import { getFlagUrl } from '@/components/stats/golf';
import { ProgressiveImage } from '@/components/ui/Image';
import { http } from '@/services/dependencyManager';

interface Props {
  countryCode?: string | null;
  /** Used when there is no country code, or no image for it. */
  fallbackCode?: string | null;
  resolutionMultiplier?: number;
}

function getSource(code: string, host: string, scale: number) {
  const { uri } = getFlagUrl(code, host, scale);
  // The local backend hosts the flags too, and has no TLS.
  const isLocalBackend = http().baseUrl.startsWith(`http://${host}/`);
  return { uri: isLocalBackend ? uri.replace('https:', 'http:') : uri };
}

export const CountryFlag = memo(function CountryFlag({
  countryCode,
  fallbackCode,
  resolutionMultiplier = 2,
}: Props) {
  const [host] = useRealm().domains;
  const [code, setCode] = useState(countryCode || fallbackCode);
  if (!code || !host) return null;
  return (
    <ProgressiveImage
      source={getSource(code, host, resolutionMultiplier)}
      width={15}
      height={11}
      resizeMode="contain"
      onError={() => setCode(fallbackCode || code)}
    />
  );
});

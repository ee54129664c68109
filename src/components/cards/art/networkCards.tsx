import { type CardArtProps, CardArtwork, chip } from './CardArtwork';
import { CardIssuer, CardWord } from './CardWords';

/* Cards of other banks that send no picture, told apart by their network. */

type NetworkCardProps = CardArtProps & { issuer?: string };

const networkCard =
  (word: string, background: readonly string[]) =>
  ({ issuer, ...size }: NetworkCardProps) => (
    <CardArtwork {...size} background={background} layers={chip}>
      {issuer ? <CardIssuer width={size.width} color="white" issuer={issuer} /> : null}
      <CardWord width={size.width} color="white" word={word} />
    </CardArtwork>
  );

export const AmericanExpressCard = networkCard('American Express', ['#2F7DA8', '#0C3B57']);
export const DiscoverCard = networkCard('Discover', ['#9A5A2B', '#3F2412']);
export const MasterCardCard = networkCard('Mastercard', ['#5B5566', '#24212B']);
export const VisaCard = networkCard('Visa', ['#3F55A8', '#172043']);

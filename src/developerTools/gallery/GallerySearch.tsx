/*
 * Puts search bars, filter pills, an amount filter and network images into working order with
 * local state and fixed data. Each section keeps its own state, so none affects another. The
 * search section delays its filtering until typing pauses, the amount filter takes its value from
 * a sheet, and the image section replaces a picture that fails to load with text.
 */
import { useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { AmountFilterRow } from 'vantu-ui/molecules/filters/AmountFilterRow';
import { Pill } from 'vantu-ui/molecules/filters/Pill';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { GallerySample } from './GallerySample';

/**
 * The order here is the order on screen; the sections share no state and can be moved freely.
 */
export const GallerySearch = () => (
  <>
    <Search />
    <Fields />
    <Filters />
    <Pictures />
  </>
);

/**
 * The names double as keys in the result list, so they must be unique. The very long one shows how
 * a result is cut to a single line.
 */
const MERCHANTS = [
  'Corner Grocery',
  'Corner Pharmacy',
  'City Transit',
  'Cinema Lumen',
  'Northside Coffee Roasters and Bakery of Greater Milwaukee',
  'Sunrise Bagels',
].map((name) => ({ name }));

/**
 * Keeps what is typed apart from what is searched for: the bar shows text at once, while the
 * results follow searched, which catches up 800 ms after the last change. A pressed suggestion
 * goes through setText too, so it waits the same time as typed text.
 */
function Search() {
  const [text, setText] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  // The term the results are filtered by. It starts equal to text, so no search runs on mount.
  const [searched, setSearched] = useState('');
  useEffect(() => {
    // The effect also runs on mount and again once searched has caught up. Without this check,
    // both of those runs would start another 800 ms of loading with nothing new to look for.
    if (text === searched) return;
    setIsLoading(true);
    // With "c" typed at 0 ms and "o" at 300 ms, the first timer is cancelled and only the second
    // fires, at 1100 ms, so the results go straight to "co".
    const timer = setTimeout(() => {
      setIsLoading(false);
      setSearched(text);
    }, 800);
    // Runs before the next effect and on unmount, so at most one timer is pending and none sets
    // state after the component is gone.
    return () => clearTimeout(timer);
  }, [text, searched]);
  // Both sides are lowered, so case does not matter, and a match may start anywhere: "co" finds
  // both Corner shops and also Northside Coffee Roasters. An empty term is contained in every
  // name, so at first the whole list shows.
  const found = MERCHANTS.filter(({ name }) => name.toLowerCase().includes(searched.toLowerCase()));
  return (
    <GallerySample label="Search with suggestions">
      <SearchBar
        testID="search"
        placeholder="Search merchants"
        value={text}
        onChangeText={setText}
        onClearPress={() => setText('')}
        withClearInput={text !== ''}
        isSearchLoading={isLoading}
        suggestions={MERCHANTS}
        onSuggestionPress={({ name }) => setText(name)}
        analytics={['GallerySearch']}
      />
      <Box testID="results" gap="xs" paddingVertical="s" minHeight={180}>
        {found.map(({ name }) => (
          <Text key={name} variant="title-s-regular" numberOfLines={1}>
            {name}
          </Text>
        ))}
        {found.length === 0 ? (
          <Text variant="title-s-regular" color="contentTertiary">
            No merchant found
          </Text>
        ) : null}
      </Box>
    </GallerySample>
  );
}

/**
 * Uses the search bar in three other roles: as a mere button, as a short message field and as
 * read-only text. The counter in the first label proves that a press arrives.
 */
function Fields() {
  const [message, setMessage] = useState('Thanks!');
  const [presses, setPresses] = useState(0);
  // The box around the closed bar takes touches itself and keeps them from its children. The press
  // therefore reaches the container instead of focusing the input; without box-only, a tap would
  // land in the text field.
  return (
    <>
      <GallerySample label={`Opens a search screen; pressed: ${presses}`}>
        <PressableContainer testID="open-search" onPress={() => setPresses((count) => count + 1)}>
          <Box pointerEvents="box-only">
            <SearchBar testID="closed" placeholder="Search assets" iconColor="contentPrimary" />
          </Box>
        </PressableContainer>
      </GallerySample>
      <GallerySample label="Short message, read-only message">
        <SearchBar
          testID="message"
          icon="AccountSupport"
          iconColor="productCashPrimary"
          placeholder="Say something back"
          value={message}
          onChangeText={setMessage}
          maxLength={30}
        />
        <SearchBar
          testID="reply"
          icon="AccountSupport"
          iconColor="productCashPrimary"
          value="Maximiliana replied"
          highLightedText={' "Thank you so much, see you soon!"'}
          editable={false}
        />
      </GallerySample>
    </>
  );
}

/**
 * The name pills are switched by membership in one list, while the dates pill has its own flag,
 * since it is removed by a separate button and not by pressing it again.
 */
function Filters() {
  const [selected, setSelected] = useState(['Food']);
  const [hasDates, setHasDates] = useState(true);
  // Builds a new array each time, because React skips the render when it gets the same reference.
  // Starting from ['Food'], pressing Travel gives ['Food', 'Travel'], and pressing Food then
  // leaves ['Travel'].
  const toggle = (name: string) =>
    setSelected(
      selected.includes(name) ? selected.filter((other) => other !== name) : [...selected, name],
    );
  // A plain icon without a handler of its own, unlike the IconButton in the dates pill, which has
  // its own press action and accessibility label.
  const close = <VANTUIcon name="GenericClose" size="l" color="gray300" />;
  // Pressing the dates pill only ever sets its flag to true, and its inner button only sets it to
  // false, so repeated presses on either change nothing more.
  return (
    <>
      <GallerySample label="Filter pills">
        <Box flexDirection="row" flexWrap="wrap" gap="xs">
          {['Food', 'Travel', 'Entertainment and everything else'].map((name) => (
            <Pill
              key={name}
              testID={`pill-${name}`}
              text={name}
              leftNode={<VANTUIcon name="TransactionFood" size="l" color="accentH" />}
              rightNode={close}
              isActive={selected.includes(name)}
              onPress={() => toggle(name)}
              analytics={['GalleryPill', { name }]}
            />
          ))}
          <Pill
            testID="pill-dates"
            text="Sep 1 – Sep 30"
            isActive={hasDates}
            onPress={() => setHasDates(true)}
            rightNode={
              <IconButton
                icon="GenericClose"
                iconSize="l"
                iconColor="gray300"
                marginRight="xs"
                accessibilityLabel="Remove the dates"
                onPress={() => setHasDates(false)}
                testID="pill-dates-close"
              />
            }
          />
        </Box>
      </GallerySample>
      <AmountFilter />
    </>
  );
}

/**
 * One flag drives both the pill's label and its selected state. It turns true only through a
 * choice in the sheet, so closing the sheet without choosing leaves the filter as it was.
 */
function AmountFilter() {
  const [hasAmount, setHasAmount] = useState(false);
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  // Records the choice and then closes the sheet, so the pill behind it already reads "$10 – $250"
  // as the sheet goes away.
  const choose = () => {
    setHasAmount(true);
    closeSheet();
  };
  // The row reports an action with each pill press: 'set' opens the sheet, and any other action
  // clears the amount without opening it.
  return (
    <>
      <AmountFilterRow
        testID="amount"
        header="Amount"
        data={[
          {
            key: 'CUSTOM_AMOUNT_RANGE',
            label: hasAmount ? '$10 – $250' : 'Custom amount',
            selected: hasAmount,
            category: 'BillPay',
          },
        ]}
        onPillPress={(_, action) => (action === 'set' ? openSheet() : setHasAmount(false))}
        renderCategoryIcon={() => <VANTUIcon name="CashControlBillPay" size="l" color="slate" />}
      />
      <ActionSheet
        actionSheetRef={actionSheetRef}
        headerText="Amount"
        analytics={['GalleryAmountSheet']}
        enableDynamicSizing
      >
        <PressableContainer padding="gutter" onPress={choose}>
          <Text variant="title-s-medium">From $10 to $250</Text>
        </PressableContainer>
      </ActionSheet>
    </>
  );
}

/**
 * Drawn on an 8 by 8 view box and scaled to the 56 by 56 picture, which an SVG allows without
 * blurring.
 */
const DRAWING =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8" fill="#47C6FF"/><circle cx="4" cy="4" r="2" fill="white"/></svg>';
/**
 * The encoding is needed because the drawing contains "#" in its colour, and a bare "#" in a URI
 * starts the fragment and would cut the image off there. A data URI also makes the sample
 * independent of a connection.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(DRAWING)}`;

function Pictures() {
  // The second source holds no PNG image, so loading it ends in onError. The flag then swaps the
  // image for text and is never reset, so the failed image is not tried again while this stays
  // mounted.
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <GallerySample label="Pictures from the network: there, and failed">
      <Box flexDirection="row" gap="s" alignItems="center">
        <FasterImage
          testID="picture"
          source={{ url: PICTURE, borderRadius: 12, cachePolicy: 'discWithCacheControl' }}
          style={{ width: 56, height: 56 }}
        />
        {hasFailed ? (
          <Text testID="picture-fallback">No picture</Text>
        ) : (
          <FasterImage
            source={{ url: 'data:image/png;base64,none' }}
            style={{ width: 56, height: 56 }}
            onError={() => setHasFailed(true)}
          />
        )}
      </Box>
    </GallerySample>
  );
}

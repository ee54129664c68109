/*
 * Lays out the page that tells a customer the amount they could borrow and shows four categories
 * of goods to spend it on. Amount and both footer handlers come in through props, so the page
 * itself loads nothing and decides no route. The cards are built from one constant list, and their
 * buttons all open the same sheet, which is mounted once beside them and reached through the ref
 * from useSheet. Importing './strings' registers the texts as a side effect, so that import has to
 * stay although nothing is taken from it.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage, type ThemedImageProps } from 'vantu-ui/atoms/ThemedImage';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import {
  ButtonsContainer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { PosLoanPrequalCategoryEligibleItemsSheet } from '@/components/posLoan/prequal/PosLoanPrequalCategoryEligibleItemsSheet';
import { formatPrequalAmount } from '@/components/posLoan/prequal/PrequalOffers';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * The title depends on whether the amount is undefined, not on whether it is truthy: 0 would still
 * be formatted and shown as an amount.
 */
interface Props {
  /** Dollars. */
  preQualifiedAmount?: number;
  onPressExploreOptions: () => void;
  onPressStartShopping: () => void;
}

/**
 * Pairs of a string key and an image. The key is used three times: to look up the title, as the
 * React key and as the end of the test ID, so it must be unique and exist in the string table.
 * With "as const" the keys keep their literal types and each entry stays a pair that can be
 * destructured. The image paths are written out in full because the React Native bundler resolves
 * require calls statically.
 */
const CATEGORIES = [
  [
    'posLoanPrequalCategoryAppliances',
    require('../../../../assets/images/posLoan/categories/appliances.webp'),
  ],
  ['posLoanPrequalCategoryAuto', require('../../../../assets/images/posLoan/categories/auto.webp')],
  [
    'posLoanPrequalCategoryElectronics',
    require('../../../../assets/images/posLoan/categories/electronics.webp'),
  ],
  [
    'posLoanPrequalCategoryFurniture',
    require('../../../../assets/images/posLoan/categories/furniture.webp'),
  ],
] as const;

/**
 * The headline and both footer buttons carry this as it is. The other IDs are built on it, such as
 * "pos-loan-prequal-category-success-posLoanPrequalCategoryAuto" for a card, to which the card
 * adds "-button" for its button.
 */
const TEST_ID = 'pos-loan-prequal-category-success';

/** How much the customer could borrow, and on what it can be spent. */
export function PosLoanPrequalCategorySuccessPresentation(props: Props) {
  const { preQualifiedAmount, onPressExploreOptions, onPressStartShopping } = props;
  // One ref serves all the cards. The sheet is handed nothing but this ref, so it isn't told which
  // category was pressed.
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <ModularInterstitial
      product="Loans"
      Header={
        <Headline
          size="large"
          title={
            preQualifiedAmount === undefined
              ? templateTs1('posLoanPrequalSuccessTitleWithoutAmount')
              : templateTs1('posLoanPrequalCategoryTitle', {
                  amount: formatPrequalAmount(preQualifiedAmount),
                })
          }
          subtitle={templateTs1('posLoanPrequalCategorySubtitle')}
          testID={TEST_ID}
        />
      }
      Body={
        <Box flexDirection="row" flexWrap="wrap" gap="m" margin="m">
          {CATEGORIES.map(([title, imageSrc]) => (
            <CategoryCard
              key={title}
              title={templateTs1(title)}
              imageSrc={imageSrc}
              onPress={openSheet}
              testID={`${TEST_ID}-${title}`}
            />
          ))}
          <PosLoanPrequalCategoryEligibleItemsSheet actionSheetRef={actionSheetRef} />
        </Box>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            accessibilityRole="link"
            onPress={onPressStartShopping}
            analytics={['PosLoanPrequalCategorySuccessStartShoppingButton']}
            testID={TEST_ID}
          >
            {templateTs1('posLoanPrequalStartShopping')}
          </PrimaryButton>
          <TertiaryButton
            onPress={onPressExploreOptions}
            analytics={['PosLoanPrequalCategorySuccessExploreOptionsButton']}
            testID={TEST_ID}
          >
            {templateTs1('posLoanPrequalExploreOptions')}
          </TertiaryButton>
        </ButtonsContainer>
      }
      testID={`${TEST_ID}-screen`}
    />
  );
}

interface CategoryCardProps {
  title: string;
  imageSrc: ThemedImageProps['source'];
  /**
   * Goes to the button inside the card; the card around it doesn't react to presses.
   */
  onPress: () => void;
  testID: string;
}

/**
 * Two cards share a row at the normal size: 40% and 40% leave too little room for a third, so it
 * wraps, and flexGrow widens the two to fill the row. When useIsEnlarged is true, the basis of
 * 100% gives each card its own row. That hook is called inline and must keep running on every
 * render. The button's visible text is the same on every card, so its label puts the title first,
 * as in "Appliances: See items"; the image is hidden from screen readers because the title already
 * names it.
 */
const CategoryCard = ({ title, imageSrc, onPress, testID }: CategoryCardProps) => (
  <Card
    variant="flat"
    flexGrow={1}
    flexBasis={useIsEnlarged() ? '100%' : '40%'}
    height={200}
    alignItems="center"
    justifyContent="center"
    gap="xs"
    borderWidth={1}
    borderColor="borderSecondary"
    marginBottom="none"
    testID={testID}
  >
    <ThemedImage
      source={imageSrc}
      width={92}
      height={92}
      aria-hidden
      testID="pos-loan-prequal-category-success-main-image"
    />
    <Text variant="title-m-bold" textAlign="center">
      {title}
    </Text>
    <Button
      size="small"
      color="productLoans"
      aria-label={`${title}: ${templateTs1('posLoanPrequalCategoryButton')}`}
      onPress={onPress}
      analytics={['CategoryCardButton']}
      testID={`${testID}-button`}
    >
      {templateTs1('posLoanPrequalCategoryButton')}
    </Button>
  </Card>
);

import { addStrings } from '@/core/strings/stringTable';

addStrings({
  wirelessCheckoutScreenCarouselPortingText1: 'Setting up your plan',
  wirelessCheckoutScreenCarouselPortingText2: 'Saving a place for your number',
  wirelessCheckoutScreenCarouselPortingText3: 'Almost there',
  wirelessCheckoutScreenCarouselPortingSubheader:
    'This can take a minute or two. Your number keeps working with your old carrier.',
  wirelessCheckoutScreenCarouselText1: 'Setting up your plan',
  wirelessCheckoutScreenCarouselText2: 'Choosing your new number',
  wirelessCheckoutScreenCarouselText3: 'Almost there',
  wirelessCheckoutScreenCarouselSubheader: 'This can take a minute or two.',
});

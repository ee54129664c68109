/*
 * Hands out the popover context's startTour, for starting a tour from code.
 */
import { useContext } from 'react';
import { PopoverContext } from 'vantu-ui/organisms/popover/PopoverContext';

export const useImperativeStartPopoverTour = () => useContext(PopoverContext).startTour;

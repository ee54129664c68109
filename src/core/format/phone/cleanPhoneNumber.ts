export const cleanPhoneNumber = (phone: string): string => phone.replace(/\D/g, '');

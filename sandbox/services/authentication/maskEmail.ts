/** Enough for the owner to know the address, and too little for anyone else. */
export const maskEmail = (email = '') => email.replace(/^(.).*(?=@)/, '$1•••');

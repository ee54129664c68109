type Choice = { key: string; value: string };

declare module '@/core/api/sharedConstants/SharedConstants' {
  interface SharedConstants {
    invest?: {
      /** What authorities take of a sale: dollars, or a factor. */
      fee_constants?: { key: string; value: number }[];
      /** What customers can say of their work. */
      employment_status?: Choice[];
      /** The questions of the law, to be answered with yes or no. */
      regulatory_data_v2?: Choice[];
    };
  }
}
